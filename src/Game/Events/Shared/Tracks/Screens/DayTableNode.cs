using EducationUI;

namespace CommonUI;

/// <summary>The days of a ladder, with a head over each paid track.</summary>
public sealed partial class DayTableNode
{
    /// <param name="offer">Called on a tap on the head of a track that is not bought.</param>
    public void reload(EducationNode educationNode, IDayTable table, Action<RewardTrack, ShopProductConfig?> offer)
    {
        Scope.Renew(educationNode);
        tracks.SelectedPage = table.TrackCount == 3 ? "three" : "two";
        foreach (var (track, head) in table.Tracks().Skip(1).Zip([btn1, btn2]))
        {
            var product = educationNode.mainData.shopProductConfigRoot.getConfigByType(table.ProductTypeOf(track));
            head.Text = LocalizedUtils.StringForKey(product?.Title);
            head.reload(educationNode, table, track, product, table.BonusOf(track), () => offer(track, product));
        }

        rewardList.LabelOf = static row => LocalizedUtils.Format("第{0}天", row.id);
        rewardList.reload(educationNode, table);
        claimAllButton.reload(educationNode, table);
        Scope.Listen(table, it =>
        {
            it.addSignInDayAction += ShowDay;
            it.anyRewardStateChangeEvent += ShowDay;
        });
        ShowDay();

        void ShowDay()
        {
            var days = table.Rows.Count(table.CanReach);
            dayLabel.Text = $"{Math.Min(table.signInDay, days)}/{days}";
        }
    }
}
