using SpeedUpUI;

namespace Game.Store;

/// <summary>Offers the speed-up for free, for a tea break or permanently. A permanent one is switched on and off here.</summary>
public sealed class SpeedupWindow : BattleWindow<SpeedupMainNode, SpeedupNode>
{
    private BattleAdsData battleAdsData => educationData.battleAdsDataRoot.speedupAdsData!;

    private PropData? OwnedProp => educationData.foreverSpeedup ? educationData.getPropData(PropType.ForeverSpeedUp) : null;

    protected override void OnInit()
    {
        base.OnInit();
        Scope.FollowTime(battleAdsData, reloadTimeLabel);
        Scope.Listen(battleAdsData, it => it.updateFreeCountEvent += _ => reloadTimeLabel());
        viewNode.adsBtn.Clicked.Add(Scope.OfferTea(battleAdsData, () => Take(free: false)).btnEvent);
        viewNode.freeBtn.Clicked.Add(onClickFreeBtn);
        viewNode.pushBtn.Clicked.Add(() => educationNode.OfferPack(educationData.storeDataRoot.speedUpPack));
        viewNode.foreverOpenBtn.Clicked.Add(() => Switch(educationData.activeInProp));
        viewNode.foreverCloseBtn.Clicked.Add(() => Switch(educationData.activeOutProp));
    }

    private void reloadTimeLabel()
    {
        viewNode.needPack.SelectedIndex = educationData.foreverSpeedup ? 0 : 1;
        viewNode.forever.SelectedPage = battleAdsData.remainTime <= 2 * battleAdsData.config.maxDuration
            ? battleAdsData.hasFreeCount ? "free" : "tea"
            : OwnedProp is { active: true } ? "on" : "off";
    }

    private void onClickFreeBtn()
    {
        if (!Touchable)
            return;

        Touchable = false;
        Take(free: true);
    }

    private void Take(bool free)
    {
        educationData.TakeBattleBonus(battleAdsData, free);
        if (free)
            Toast.Show("自动攻击2倍速已生效，剩余5分钟");
        else
            Toast.Show("自动攻击2倍速已生效，剩余20分钟");
        CloseBtnEvent();
    }

    private void Switch(Action<PropData> turn)
    {
        if (OwnedProp is { } prop)
            turn(prop);
        reloadTimeLabel();
    }
}
