using CommonUI;

namespace SignInHDUI;

/// <summary>The days of a sign-in event, with a head over each track.</summary>
public sealed partial class SignInHDNode : EventPage<SignInHDData>
{
    protected override void Show()
    {
        page.SelectedPage = ObjectConvert.toString(Event.id, "");
        tracks.SelectedPage = Event.TrackCount == 3 ? "three" : "two";
        foreach (var (track, head) in Event.Tracks().Skip(1).Zip([btn1, btn2]))
            Offer(track, head);
        rewardList.LabelOf = static row => LocalizedUtils.Format("第{0}天", row.id);
        rewardList.reload(educationNode, Event);
        claimAllButton.reload(educationNode, Event);
        Scope.Listen(Event, it => it.addSignInDayAction += ShowDay);
        Scope.Listen(educationData, it => it.paidSignInHDSuccEvent += (given, _, _) => educationNode.ShowPurchaseReward(given));
        ShowDay();
    }

    private void ShowDay() => dayLabel.Text = $"{Math.Min(Event.signInDay, Event.Rows.Count)}/{Event.Rows.Count}";

    private void Offer(RewardTrack track, TrackHeadNode head)
    {
        var product = educationData.shopProductConfigRoot.getConfigByType(Event.ProductTypeOf(track));
        head.Text = LocalizedUtils.StringForKey(product?.Title);
        head.reload(educationNode, Event, track, product, Event.config.BonusOf(track), () =>
        {
            if (Event.TrackCount == 3)
                PopupManager.Instance.ShowWindow(new SignInHDPurchaseWindow(Event, track));
            else if (product != null && !Event.paid)
                educationData.buyIAP(product);
        });
    }
}
