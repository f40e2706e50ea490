namespace EducationUI;

/// <summary>The button that starts a breakthrough. Shows the available charges.</summary>
public partial class BreakthroughSideBtn : SideButton
{
    /// <summary>The step of the tutorial that points at this button.</summary>
    private const int OwnGuide = 6;

    protected override UnlockSystemData? unlockData => educationData.unlockSystemDataRoot.breakthroughUnlockData;

    protected override string? redPointKey => RedPointKey.Breakthrough;

    protected override bool isOpen => base.isOpen && educationNode.battleObject is not { inReset: true };

    protected override bool IsHeldBack =>
        educationNode.battleObject.inBreakthrough
        || base.IsHeldBack && GuideDataHandler.Instance.currentGuideData?.id != OwnGuide;

    private EnergyBasicData Charges => educationData.breakthroughData.energyData.basic;

    public override void reload(EducationNode educationNode)
    {
        base.reload(educationNode);
        Scope.Listen(educationNode, it => it.startMainBattleEndEvent += FollowBattle);
        FollowBattle();
        Scope.Listen(Charges, it => it.onChangeCountEvent += reloadView);
        Scope.EverySecond(reloadView); // the limit can rise without an event
    }

    protected override void onClickAction()
    {
        if (educationNode.checkRewardChannelFobbiden(RewardChannel.Breakthrough))
            return;

        GuideDataHandler.PostNotification(GuideNotification.ClickBreakthroughSideBtnNotification);
        if (Hindrance(educationNode.battleObject) is { } reason)
            Toast.ShowText(reason);
        else
            PopupManager.Instance.ShowWindow(new BreakthroughPrepareWindow());
    }

    private static string? Hindrance(BattleObject battle) =>
        !battle.heroIns.active ? LocalizedUtils.StringForKey("英雄都死了，不能给你表演速通啦")
        : battle.battleStatus is >= BattleStatus.FailAnime and <= BattleStatus.StopAnime
            ? LocalizedUtils.StringForKey("阿宅正在重整旗鼓，请稍后再试！")
            : null;

    private void FollowBattle()
    {
        if (educationNode.battleObject is { } battle)
            Scope.Fresh("battle").Listen(battle.battleStatusObject, it => it.statusChangeEvent += _ => reloadVisible());
    }

    private void reloadView()
    {
        timeLabel.Text = $"[color=#ff9c1b]{Charges.currentShowCount}[/color]/{Charges.limitCount}";
        isError.SelectedIndex = NTPManager.Instance.isEffective ? 0 : 1;
        inCooldown.SelectedIndex = Charges.currentShowCount == 0 ? 1 : 0;
    }
}
