using CommonUI.UserDefineObject;
using EducationUI;

namespace TrialUI.UserDefineObject;

/// <summary>The card of a trial in the menu: name, lock, times, rewards and boosts, and the button to its window.</summary>
public abstract class TrialMenuCellNode : UIComponent
{
    /// <summary>Number of rewards that fit beside the figures.</summary>
    private const int MostRewards = 3;

    /// <summary>Null on the card of a mystery that is not open.</summary>
    public SimpleChapterObject? chapterObj { get; private set; }

    public TrialDataRoot? trialDataRoot => chapterObj?.dataRoot as TrialDataRoot;

    public SimpleRewardListConfig curReward { get; private set; } = [];

    public bool IsLocked
    {
        get => Pages("locked").SelectedIndex == 1;
        protected set => Pages("locked").SelectedIndex = value ? 1 : 0;
    }

    public Button EnterButton => GetChild<Button>("enterBtn")!;

    protected EducationNode educationNode { get; private set; } = null!;

    protected EducationData educationData => educationNode.mainData;

    public virtual void reload(EducationNode educationNode, SimpleChapterObject chapterObj)
    {
        Bind(educationNode, chapterObj);
        var (root, unlock) = (trialDataRoot!, chapterObj.unlockData);
        Write("titleLabel", LocalizedUtils.StringForKey(root.config.name));
        Write("sloganLabel", LocalizedUtils.StringForKey(root.config.slogan));
        if (root.trialKey.Length > 0)
            Pages("type").SelectedPage = root.trialKey;
        if (unlock != null)
        {
            var (stage, name) = (IntConvert.colorString(unlock.config.stage), LocalizedUtils.StringForKey(unlock.config.name));
            Write("lockedLabel", LocalizedUtils.Format("通过关卡{0}解锁{1}", stage, name));
        }

        Scope.BindBadge(RedPointKey.Trial + chapterObj.mode, Pages("redPointStatus"));
        Scope.BindUnlock(unlock, _ => reloadTimeLabel());
        Scope.EverySecond(reloadTimeLabel);
        Scope.Listen(root, it => it.passChapterAction += _ => reloadReward());
        ShowBoost("halfCostLabel", DoublingProp(root.trialKey));
        ShowBoost("threeRewardLabel", TrialKey.IsChipTrial(root.trialKey) ? PropType.ThreeChipTrialReward : null);
        Refresh();
    }

    /// <summary>The boost that doubles a trial's rewards, if there is one.</summary>
    public static PropType? DoublingProp(string trialKey) => trialKey switch
    {
        TrialKey.Pvp => PropType.DoublePvpTrialReward,
        TrialKey.Iron => PropType.DoubleIronTrialReward,
        TrialKey.Gold => PropType.DoubleGoldTrialReward,
        _ => TrialKey.IsChipTrial(trialKey) ? PropType.DoubleChipTrialReward : null,
    };

    /// <summary>Updates the card when it is shown, since bonuses may have changed.</summary>
    public void Refresh()
    {
        checkTrialAdditionSource();
        reloadReward();
    }

    public void reloadReward()
    {
        curReward = trialDataRoot is { } root ? RewardOf(root) : [];
        Pages("showRewardPage").SelectedIndex = curReward.count > 0 ? 1 : 0;
        GetChild<UIList>("rewardList")!.Fill(
            curReward.Take(MostRewards), static (TrialCardReward cell, SimpleRewardConfig one) => cell.node.reload(one));
    }

    public void showTrialWindow()
    {
        var root = trialDataRoot!;
        if (root.trialKey == TrialKey.Mystery)
        {
            root.isClanMemMystery = false;
            if (!educationData.AimAtMystery(root))
                return;
        }

        educationData.viewTrial(root);
        GuideDataHandler.PostNotification("ClickTrialMenuBtnNotification");
        PopupManager.Instance.ShowWindow(TrialWindow.GetTrialWindowByDataRoot(root));
    }

    protected override void OnCreated()
    {
        EnterButton.Clicked.Add(onClickEnterBtn);
        GetChild<Button>("infoBtn")!.Clicked.Add(onClickInfoBtn);
    }

    protected static string Duration(int seconds) => DateTimeFormatter.Default2Unit.GetFormatString(Math.Max(0, seconds));

    protected void Bind(EducationNode main, SimpleChapterObject? trial)
    {
        Scope.Renew(main);
        (educationNode, chapterObj) = (main, trial);
    }

    protected virtual void onClickInfoBtn() { }

    /// <summary>Called for a tap while the trial is open.</summary>
    protected virtual void Enter() => showTrialWindow();

    private Controller Pages(string name) => GetController(name)!;

    private void Write(string child, string text) => GetChild<UIObject>(child)!.Text = text;

    private void onClickEnterBtn()
    {
        if (trialDataRoot is { isOpen: true, dataList.Count: > 0 })
            Enter();
        else
            Toast.Show("当前副本不开放");
    }

    private SimpleRewardListConfig RewardOf(TrialDataRoot root)
    {
        if (root.trialKey == TrialKey.Pvp)
            return educationData.getPvpTrialReward(root.pvpChapterIndex);
        if (root.trialKey == TrialKey.Mystery)
            return root.mysteryData is { } mystery ? educationData.getMysteryTrialReward(mystery) : [];
        if (root.getData(root.currentChapter) is not { } level)
            return [];

        return TrialKey.IsChipTrial(root.trialKey)
            ? level.config.scoreRewardList.FirstOrDefault()?.reward ?? []
            : educationData.PromisedTrialReward(level);
    }

    private void ShowBoost(string child, PropType? propType)
    {
        var label = GetChild<HalfCostLabel>(child)!;
        label.Scope.Clear();
        label.Visible = false;
        if (propType is { } prop)
            label.reload(educationNode, prop);
    }

    private void checkTrialAdditionSource()
    {
        List<SimpleRewardSource> sourceList = [];
        if (trialDataRoot is { } root && !TrialKey.IsChipTrial(root.trialKey)) // those pay by score alone
            educationData.checkTrialAdditionSource(root, sourceList);
        Pages("sourceType").SelectedIndex = sourceList
            .Select(static source => source.type switch
            {
                SimpleRewardSourceType.Mind => 3,
                SimpleRewardSourceType.Patron => source.patronData!.id,
                _ => 0,
            })
            .DefaultIfEmpty()
            .Max();
    }

    private void reloadTimeLabel()
    {
        var root = trialDataRoot!;
        var isUnlocked = chapterObj!.unlockData?.isUnlock != false;
        var isForge = TrialKey.isMaterialTrial(root.trialKey);
        IsLocked = !isUnlocked || !(root.isOpen || isForge);
        EnterButton.GetController("locked")?.SelectedIndex = root.isOpen ? 0 : 1;
        Pages("showTimeLabel").SelectedIndex = !IsLocked && root.openData != null ? 1 : 0;
        if (!isUnlocked || root.openData is not { } window)
            return;

        var opensIn = (window.model?.NextBeginTime ?? 0) - NTPManager.Instance.time;
        if (window.isOpen)
            Write("timeLabel", LocalizedUtils.Format(isForge ? "{0}后关闭" : "剩余{0}", Duration(window.remainTime)));
        else if (isForge)
            Write("timeLabel", LocalizedUtils.Format("{0}后开启", Duration(opensIn)));
        else if (window.config.day.Count > 0)
            Write("lockedLabel", getLockLabelByDay(root, window));
    }

    private static string getLockLabelByDay(TrialDataRoot root, OpenData window)
    {
        var days = string.Concat(window.config.day.Select(static day =>
            day == 0 ? LocalizedUtils.StringForKey("周日、") : LocalizedUtils.Format("周{0}、", day)));
        return LocalizedUtils.Format("每{0}开放{1}", StringConvert.colorString(days[..^1]), LocalizedUtils.StringForKey(root.config.name));
    }
}
