/*
 * Runs the entrance window of a trial, where nearly everything displayed depends on the chosen
 * level. OnInit fills the level list and calls selectLevel, which stores curTrialData and
 * refreshes the goal, rewards, doubling and sweep state from it. Later events and button clicks
 * call those same reload methods one by one, so they need a level to have been chosen. The entry
 * itself starts at onClickEnterBtn, and mystery and material trials also refresh a countdown every
 * second.
 */
using CommonUI;
using TrialUI;
using TrialUI.UserDefineObject;

namespace Game.Modes;

/// <summary>The entrance of a trial: the player chooses a level, sees its goal and rewards, and enters or sweeps it.</summary>
public sealed partial class TrialWindow(TrialDataRoot trialDataRoot) : BattleWindow<TrialMainNode, TrialNode>
{
    private const float NameWidth = 300;

    public TrialDataRoot trialDataRoot { get; } = trialDataRoot;

    /// <summary>The chosen level.</summary>
    public TrialData curTrialData { get; private set; } = null!;

    /// <summary>The displayed rewards.</summary>
    public SimpleRewardListConfig reward { get; private set; } = [];

    private string Key => trialDataRoot.trialKey;

    /// <summary>
    /// The key alone is not enough: the trial also needs mystery data or the clan member flag.
    /// </summary>
    private bool IsMystery => Key == TrialKey.Mystery && (trialDataRoot.mysteryData != null || trialDataRoot.isClanMemMystery);

    /// <summary>
    /// Means something only while the network clock is effective, so callers check that first.
    /// </summary>
    private bool IsOver => trialDataRoot.endTime < NTPManager.Instance.time;

    /// <summary>Creates the entrance of any trial.</summary>
    public static Window GetTrialWindowByDataRoot(TrialDataRoot dataRoot) => dataRoot.trialKey switch
    {
        TrialKey.Pvp => new PvpTrialWindow(dataRoot),
        TrialKey.Clan => new ClanTrialWindow(),
        var key when TrialKey.IsChipTrial(key) => new ChipTrialWindow(dataRoot),
        _ => new TrialWindow(dataRoot),
    };

    /// <summary>
    /// Makes the level at the index the current one and redraws all that depends on it. If no level
    /// button is found there, the former choice stays untouched.
    /// </summary>
    public void selectLevel(int index)
    {
        var list = viewNode.levelList;
        if (list.GetItem(index) is not TrialLevelChoseBtn button)
            return;

        list.SelectedIndex = index;
        // Centres the button: at X 600 and 200 wide in a list of 800, the position is 600 + (200 -
        // 800) / 2 = 300. The first choice jumps there without animation, which works only because
        // curTrialData is still null at this point.
        list.Scroll?.SetPos(button.X + (button.Width - list.Width) / 2, 0, animate: curTrialData != null);
        curTrialData = button.trialData;
        viewNode.aimTitle.Text = LocalizedUtils.Format("第{0}层试炼目标", button.levelIndex);
        viewNode.enterBtn.canStart = curTrialData.isUnlocked;
        if (curTrialData.isUnlocked)
            educationData.viewTrial(curTrialData);
        // Comes after viewTrial, so that the point reflects the level as viewed.
        button.reloadRedPoint();
        reloadAimDesc();
        reloadReward();
        reloadDoubleReward();
        reloadSweep();
    }

    protected override void OnInit()
    {
        base.OnInit();
        var (levels, list) = (trialDataRoot.dataList, viewNode.levelList);
        ShowHead();
        // A click must not flip the button by itself, since the player can still decline in the
        // alert; reloadDoubleReward sets its state from rewardTime.
        viewNode.doubleRewardBtn.TogglesOnClick = false;
        viewNode.doubleRewardBtn.Clicked.Add(onClickDoubleRewardBtn);
        viewNode.enterBtn.reload(trialDataRoot);
        viewNode.enterBtn.Clicked.Add(onClickEnterBtn);
        viewNode.energyNode.reload(educationNode, Resource.TrialEnergy, trialDataRoot.config.energy);
        list.Fill(levels, (TrialLevelChoseBtn button, TrialData level, int index) =>
        {
            button.reload(level);
            button.Scope.On(button.Clicked, () => selectLevel(index));
        });
        // selectLevel reads the position of a button, so the list has to be laid out before it.
        list.LayoutNow();
        // The stored level may lie beyond the list: 10 with 8 levels becomes index 7.
        selectLevel(Math.Min(trialDataRoot.lastEnterLevel, levels.Count - 1));

        // These handlers read curTrialData, so they are attached after the first selectLevel.
        Scope.Listen(educationData.chapterData, it => it.maxStageChangeEvent += reloadSweep);
        Scope.Listen(educationData.propDataRoot, it =>
        {
            it.doubleIronTrialRewardStatusChangeEvent += reloadReward;
            it.doubleGoldTrialRewardStatusChangeEvent += reloadReward;
        });
        if (trialDataRoot is { trialKey: TrialKey.Mystery, mysteryData: not null, isClanMemMystery: false })
            educationData.viewTrial(trialDataRoot);
        if (IsMystery || TrialKey.isMaterialTrial(Key))
            Scope.EverySecond(reloadTimeLabel);
    }

    private void ShowHead()
    {
        // Material trials share one page, while any other trial uses the page named after its key.
        viewNode.type.SelectedPage = TrialKey.isMaterialTrial(Key) ? "material" : Key;
        viewNode.bgNode.Icon = trialDataRoot.Picture;
        viewNode.bgNode.Text = trialDataRoot.dataList.FirstOrDefault()?.config.localizedName ?? "";
        viewNode.sloganLabel.Text = LocalizedUtils.StringForKey(trialDataRoot.config.slogan);
        if (TrialMenuCellNode.DoublingProp(Key) is { } boost)
            viewNode.halfCostLabel.reload(educationNode, boost);
    }

    private void reloadTimeLabel()
    {
        var clock = NTPManager.Instance;
        viewNode.timeLabel.Visible = clock.isEffective;
        // The countdown stops at 0 rather than showing negative time in the moment before the
        // window closes.
        var left = DateTimeFormatter.Default.GetFormatString(Math.Max(0, trialDataRoot.endTime - clock.time));
        viewNode.timeLabel.Text = LocalizedUtils.Format("{0}后消失", left);

        // Not during an entry, for which the battle has already stopped.
        if (clock.isEffective && IsOver && Touchable)
            Scope.After(0, CloseBtnEvent);
    }

    /// <summary>
    /// Shows the icon, goal and reward title of the chosen level. A trial type without a goal
    /// sentence leaves the text of aimDesc as it is.
    /// </summary>
    private void reloadAimDesc()
    {
        var level = curTrialData.config;
        viewNode.bossIcon.Url = level.trialType == TrialType.GoldTrial
            ? "ui://TrialUI/MimicIcon"
            : $"ui://TrialUI/TrialBossIcon{level.waveConfig?.foeIcon}";
        if (TrialAim.Describe(curTrialData) is { } aim)
            viewNode.aimDesc.Text = aim;
        // The order matters: a RandomOne level with entries in reward2 fits the first two arms and
        // must take the first.
        viewNode.rewardTitleLabel.Text = LocalizedUtils.StringForKey(level switch
        {
            { reward2.count: > 0 } and ({ trialType: TrialType.Normal } or { rewardType: TrialRewardType.RandomOne }) =>
                "概率获得以下装备和碎片",
            { rewardType: TrialRewardType.RandomOne } => "获得以下任一奖励",
            _ => "获得奖励",
        });
    }

    private void reloadReward()
    {
        reward = educationData.PromisedTrialReward(curTrialData);
        var (list, count) = (viewNode.rewardList, reward.count);
        // Up to 3 rewards keep full size, 4 have a fixed scale, and more shrink in proportion: 5
        // give 0.8 and 8 give 0.5.
        list.Scale = new Vector2(count switch { <= 3 => 1, 4 => 0.8257f, _ => 4f / count });
        list.ColumnGap = count < 5 ? 110 : 50;
        list.Fill(reward, (ItemNode cell, SimpleRewardConfig one) =>
        {
            cell.reload(one);
            cell.nameLabel.Width = count < 5 ? NameWidth : cell.Width + 40;
            cell.nameLabel.Color = viewNode.sloganLabel.Color;
        });

        // Pieces and chips have no name below them. Beside those, a single name would look lost.
        var cells = list.Children.OfType<ItemNode>().ToList();
        // One cell with a weaponNode is enough to hide the names in all cells. The cells are read
        // after Fill because their reload settles what they contain, and an empty list counts as
        // page 0.
        viewNode.namesRewards.SelectedIndex = cells.TrueForAll(static one => one.weaponNode == null) ? 0 : 1;
        foreach (var cell in cells)
            cell.hideName.SelectedIndex = viewNode.namesRewards.SelectedIndex;
    }

    /// <summary>
    /// Doubling can change what a passed level costs, so the cost on the button and in the
    /// animation is read again along with the toggle's state.
    /// </summary>
    private void reloadDoubleReward()
    {
        viewNode.doubleRewardBtn.Selected = trialDataRoot.rewardTime > 1;
        viewNode.showDoubleReward.SelectedIndex = curTrialData.IsRepeat ? 1 : 0;
        viewNode.enterBtn.cost = curTrialData.energy;
        viewNode.energyAnimLabel.Text =
            LocalizedUtils.Format("-{0}<img src='ui://CommonUI/TrialEnergy'  width=60 height=60 />入场次数", curTrialData.energy);
    }

    private void reloadSweep()
    {
        var from = trialDataRoot.config.sweepUnlockStage;
        // A sweep that is not possible now is "no" when sweepUnlockStage is -1 and "lock"
        // otherwise. With 20 as that stage, the locked text tells the player that sweeping opens
        // after level 20.
        var page = educationData.canSweepTrial(trialDataRoot, curTrialData) ? "unlock" : from == -1 ? "no" : "lock";
        viewNode.sweepPage.SelectedPage = page;
        viewNode.doubleRewardBtn.Text = page == "lock"
            ? LocalizedUtils.Format("开启双倍收益（{0}关后解锁扫荡）", from)
            : LocalizedUtils.StringForKey("开启双倍收益");
    }

    /// <summary>
    /// Turning the doubling off happens at once, while turning it on needs a confirmation because
    /// it raises the cost.
    /// </summary>
    private void onClickDoubleRewardBtn()
    {
        if (trialDataRoot.rewardTime > 1)
        {
            toggleDoubleRewardStatus();
            return;
        }

        PopupManager.Instance.ShowWindow(new SimpleAlertWindow(
            LocalizedUtils.StringForKey("开启双倍收益"),
            LocalizedUtils.StringForKey("是否要开启双倍收益模式？开启后，已通过的层数每次进入将花费2张入场券，试炼结束时将会相应获得2次奖励"),
            SimpleAlertWindowType.CloseBtn, toggleDoubleRewardStatus, okBtnTitle: LocalizedUtils.StringForKey("确认开启")));
    }

    private void toggleDoubleRewardStatus()
    {
        educationData.setTrialRewardTime(trialDataRoot, trialDataRoot.rewardTime > 1 ? 1 : 2);
        // As the callback of an alert, this can run after the window is gone; the setting is still
        // stored, but there is nothing left to redraw.
        if (!IsDisposed)
            reloadDoubleReward();
    }
}
