/*
 * Extends the timed speed-up, or switches a permanent one on and off. The selected page of
 * viewNode.forever is the state that the view hangs on: reloadTimeLabel picks it from the data,
 * and its change runs ShowOffer, which writes the matching text. The free button and the tea offer
 * both end in Take, which books the bonus and closes the window. Switch leaves the window open and
 * picks the page again.
 */
using SpeedUpUI;

namespace Game.Store;

/// <summary>Offers the speed-up for free, for a tea break or permanently. A permanent one is switched on and off here.</summary>
public sealed class SpeedupWindow : BattleWindow<SpeedupMainNode, SpeedupNode>
{
    private BattleAdsData battleAdsData => educationData.battleAdsDataRoot.speedupAdsData!;

    /// <summary>
    /// Null until the permanent speed-up is owned, so that the page falls to "off" and Switch does
    /// nothing.
    /// </summary>
    private PropData? OwnedProp => educationData.foreverSpeedup ? educationData.getPropData(PropType.ForeverSpeedUp) : null;

    protected override void OnInit()
    {
        base.OnInit();
        Scope.FollowTime(battleAdsData, reloadTimeLabel);
        viewNode.forever.Changed.Add(ShowOffer);
        // The handler above hears only later changes, so the text for the page that is selected by
        // now is written by hand.
        ShowOffer();
        Scope.Listen(battleAdsData, it => it.updateFreeCountEvent += _ => reloadTimeLabel());
        var tea = Scope.OfferTea(battleAdsData, () => Take(free: false));
        viewNode.adsBtn.Clicked.Add(() =>
        {
            // A full store stops the click before the tea offer starts; Take then runs only from
            // the callback given to OfferTea.
            if (!IsFullAndTold())
                tea.btnEvent();
        });
        viewNode.freeBtn.Clicked.Add(onClickFreeBtn);
        viewNode.pushBtn.Clicked.Add(() => educationNode.OfferPack(educationData.storeDataRoot.speedUpPack));
        viewNode.foreverOpenBtn.Clicked.Add(() => Switch(educationData.activeInProp));
        viewNode.foreverCloseBtn.Clicked.Add(() => Switch(educationData.activeOutProp));
    }

    private void reloadTimeLabel()
    {
        viewNode.needPack.SelectedIndex = educationData.foreverSpeedup ? 0 : 1;
        // More than twice maxDuration left is taken for a permanent speed-up. With a maxDuration
        // of 100, a remaining time of 200 still gives "free" or "tea", while 201 gives "on" or
        // "off" by the prop.
        viewNode.forever.SelectedPage = battleAdsData.remainTime <= 2 * battleAdsData.config.maxDuration
            ? battleAdsData.hasFreeCount ? "free" : "tea"
            : OwnedProp is { active: true } ? "on" : "off";
        viewNode.adsBtn.Greyed = viewNode.freeBtn.Greyed = battleAdsData.IsFull;
    }

    private void ShowOffer()
    {
        if (viewNode.forever.SelectedPage == "tea")
            viewNode.infoLabel1.Text = LocalizedUtils.Format("小憩一次{0}，最多攒{1}。", battleAdsData.TimeOf(free: false), battleAdsData.MostTime);
        else if (viewNode.forever.SelectedPage == "free")
            viewNode.infoLabel1.Text = LocalizedUtils.Format("今天头一回免费，能跑{0}。", battleAdsData.TimeOf(free: true));
    }

    private bool IsFullAndTold()
    {
        if (battleAdsData.IsFull)
            Toast.Show("加速最多攒{0}，先跑掉一些吧", battleAdsData.MostTime);
        return battleAdsData.IsFull;
    }

    private void onClickFreeBtn()
    {
        if (!Touchable || IsFullAndTold())
            return;

        // Blocks a second click before the bonus is taken, since the check above refuses input
        // while Touchable is false.
        Touchable = false;
        Take(free: true);
    }

    private void Take(bool free)
    {
        // The bonus is booked before the toast, which reads remainTime and so tells the time
        // including this bonus.
        educationData.TakeBattleBonus(battleAdsData, free);
        Toast.Show("自动攻击2倍速已生效，剩余{0}", DateTimeFormatter.Default2Unit.GetFormatString((int)battleAdsData.remainTime));
        CloseBtnEvent();
    }

    private void Switch(Action<PropData> turn)
    {
        if (OwnedProp is { } prop)
            turn(prop);
        reloadTimeLabel();
    }
}
