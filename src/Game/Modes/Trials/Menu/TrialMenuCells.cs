using EducationUI;
using TrialUI.UserDefineObject;

namespace TrialUI;

/// <summary>The card of a trial for gold, equipment, iron, forge materials or chips.</summary>
public sealed partial class TrialMenuNormalCellNode : TrialMenuCellNode
{
    /// <summary>Only the forges have this button.</summary>
    protected override void onClickInfoBtn() => PopupManager.Instance.ShowWindow(new SimpleAlertWindow(
        LocalizedUtils.StringForKey("试炼规则"),
        LocalizedUtils.StringForKey("1.拳卷轴试炼每周一开放\n2.剑卷轴试炼每周二开放\n3.刀卷轴试炼每周三开放\n4.棍卷轴试炼每周四开放\n5.周五 / 周六 / 周天所有卷轴试炼开放"),
        SimpleAlertWindowType.NoBtn)
    {
        alignType = Align.Left,
    });
}

/// <summary>The arena's card: the player's place, the remaining time of the period, and the button to the board.</summary>
public sealed partial class TrialMenuPvpCellNode : TrialMenuCellNode
{
    public override void reload(EducationNode educationNode, SimpleChapterObject chapterObj)
    {
        base.reload(educationNode, chapterObj);
        var weaponType = trialDataRoot!.config.pttConfig?.weaponType ?? WeaponCategory.None;
        (bgLoader.Url, infoBtn.Visible) = ($"ui://TrialUI/pvpBanner{weaponType}", weaponType != WeaponCategory.None);
        Scope.Listen(educationData.rankData, it => it.currNoChangeEvent += reloadReward);
        Scope.EverySecond(reloadRankFreshTime);
    }

    protected override void OnCreated()
    {
        base.OnCreated();
        rankBtn.Clicked.Add(onClickRankBtn);
    }

    protected override void onClickInfoBtn() => PopupManager.Instance.ShowWindow(new PvpInfoWindow(null));

    /// <summary>Explains a new theme first.</summary>
    protected override void Enter()
    {
        if (educationData.pttDataRoot.currData is not { viewed: false } theme)
        {
            showTrialWindow();
            return;
        }

        educationData.viewPTT(theme);
        PopupManager.Instance.ShowWindow(new PvpInfoWindow(showTrialWindow));
    }

    private static void onClickRankBtn() => PopupManager.Instance.ShowWindow(new RankWindow());

    private void reloadRankFreshTime()
    {
        var clock = NTPManager.Instance;
        var left = educationData.pttDataRoot.deadline - clock.time;
        rankFreshLabel.Text = clock.isEffective && left > 0 ? LocalizedUtils.Format("剩余:{0}", Duration(left)) : "";
        sloganLabel.Text = educationData.rankData?.curr.no is > 0 and var place
            ? LocalizedUtils.Format("本期排名 [color=#FFA135]第 {0} 名[/color]", place)
            : LocalizedUtils.StringForKey("榜上还空着你的名字");
    }
}

/// <summary>The card of a mystery: open with its countdown, or closed with a hint how to find it.</summary>
public sealed partial class TrialMenuMysteryCellNode : TrialMenuCellNode
{
    private static readonly Dictionary<string, string> Hints = new()
    {
        ["sword"] = "挑战金币试炼第[color=#ff7913]6[/color]层及以上,\n有概率发现[color=#ff7913]3星剑类型装备[/color]试炼",
        ["blade"] = "挑战装备试炼第[color=#ff7913]6[/color]层及以上,\n有概率发现[color=#ff7913]3星刀类型装备[/color]试炼",
        ["fist"] = "挑战陨铁试炼第[color=#ff7913]6[/color]层及以上,\n有概率发现[color=#ff7913]3星拳类型装备[/color]试炼",
        ["stick"] = "挑战内力试炼第[color=#ff7913]6[/color]层及以上,\n有概率发现[color=#ff7913]3星棍类型装备[/color]试炼",
    };

    public override void reload(EducationNode educationNode, SimpleChapterObject chapterObj)
    {
        base.reload(educationNode, chapterObj);
        if (trialDataRoot!.mysteryData is not { } mystery)
            return;

        weaponType.SelectedPage = mystery.wt;
        Scope.EverySecond(() => reloadMysteryEndTime(mystery));
        if (curReward.FirstOrDefault() is { rewardType: SimpleRewardType.EquipmentChip, equipmentData: { } equipment })
            titleLabel.Text = LocalizedUtils.Format("{0}试炼", LocalizedUtils.StringForKey(equipment.config.name));
    }

    /// <summary>For a mystery that is not open.</summary>
    public void reload(EducationNode educationNode, MysteryData mysteryData)
    {
        Bind(educationNode, null);
        (IsLocked, type.SelectedPage, titleLabel.Text, sloganLabel.Text) = (true, TrialKey.Mystery, "", "");
        Refresh();
        if (Hints.TryGetValue(mysteryData.wt, out var hint))
            (weaponType.SelectedPage, lockedLabel.Text) = (mysteryData.wt, LocalizedUtils.StringForKey(hint));
    }

    protected override void OnCreated()
    {
        base.OnCreated();
        Clicked.Add(onClickAction);
    }

    private void onClickAction()
    {
        if (IsLocked)
            PopupManager.Instance.ShowWindow(new TrialMysteryInfoWindow());
    }

    private void reloadMysteryEndTime(MysteryData mystery) =>
        mysteryEndLabel.Text = NTPManager.Instance.isEffective ? Duration(mystery.endTime - NTPManager.Instance.time) : "";
}
