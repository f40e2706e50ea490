/*
 * Shows one stage pass, chosen by module, and keeps it current through listeners. reload binds the
 * page to the pass, then reloadView fills the track heads, the reward list and the stage label; it
 * runs again when the pass starts. Gained counts only refresh the label and list, while a gained
 * level plays an animation that depends on the page having focus.
 */
using CommonUI;
using EducationUI;

namespace BattlePassUI;

/// <summary>The page of a stage pass: three tracks along its hundred stages. A locked pass shows what it will hold.</summary>
public partial class WYBZNode : IBPNode
{
    private const float AniScrollSpeed = 30000;

    private EducationNode educationNode = null!;
    private WYBZDataRoot wybzDataRoot = null!;
    private bool inFocus;

    private EducationData Hub => educationNode.mainData;

    private WYBZActiveData Levels => wybzDataRoot.active;

    private UnlockSystemData? Gate => Hub.unlockSystemDataRoot.getDataByKey(wybzDataRoot.module);

    public void reload(EducationNode educationNode, string module)
    {
        Scope.Renew(educationNode);
        this.educationNode = educationNode;
        wybzDataRoot = Hub.wybzDataRoots[module];
        var face = WYBZFace.Of(module);
        (type.SelectedPage, bannerLoader.Url, titleLabel.Text) = (module, face.Picture, LocalizedUtils.StringForKey(face.Name));
        passLock.Url = face.Lock;
        // A row is labelled with the count needed for the level before it: row 5 shows
        // getNeedCountByLevel(4).
        rewardList.LabelOf = row => $"{Levels.getNeedCountByLevel(row.id - 1)}";
        rewardList.Progress = () => wybzDataRoot.isUnlock ? Levels.Progress : 0;
        Scope.Listen(Levels, it =>
        {
            it.addCountAction += _ => ShowStage();
            it.levelupAction += _ => playLevelUpAni();
        });
        Scope.Listen(Hub.chapterData, it => it.updateAction += ShowStage); // a full pass no longer counts, but names the stage
        Scope.Listen(wybzDataRoot, it => it.startAction += reloadView);
        claimAllButton.reload(educationNode, Hub.Passes);
        reloadView();
    }

    public void getFocus()
    {
        inFocus = true;
        playLevelUpAni();
    }

    public void removeFocus()
    {
        inFocus = false;
        rewardList.SkipAni();
    }

    private void reloadView()
    {
        ShowHead(paidBtn, RewardTrack.Paid);
        ShowHead(paid2Btn, RewardTrack.Paid2);
        // The list starts at the last level shown, not the one reached, which leaves
        // playLevelUpAni the stretch from prevLevel to level to animate.
        rewardList.ShownLevel = Levels.prevLevel;
        rewardList.reload(educationNode, wybzDataRoot);
        ShowStage();
    }

    private void ShowStage()
    {
        // Gate may be null, yet a locked pass needs its entry here for the text.
        stageLabel.Text = wybzDataRoot.isUnlock
            ? LocalizedUtils.Format("已通过第{0}关", Levels.totalCount)
            : Gate!.getLockDesc(Hub, false);
        rewardList.Refresh();
    }

    private void ShowHead(TrackHeadNode head, RewardTrack track)
    {
        var product = WYBZPurchaseWindow.ProductOf(Hub, wybzDataRoot.module, track);
        head.btn.Greyed = !wybzDataRoot.isUnlock;
        head.reload(educationNode, wybzDataRoot, track, product, wybzDataRoot.ShownTable!.config.BonusOf(track), () =>
        {
            // For an unlocked pass the gate is not asked; for a locked one IsOpenOrTell decides
            // whether the purchase window opens.
            if (wybzDataRoot.isUnlock || Gate!.IsOpenOrTell())
                PopupManager.Instance.ShowWindow(new WYBZPurchaseWindow(wybzDataRoot.module, (WYBZRewardType)track));
        });
    }

    private void playLevelUpAni()
    {
        // A level gained while the page is out of focus plays nothing here and leaves prevLevel
        // behind; getFocus calls this again and catches up.
        if (!inFocus || !wybzDataRoot.isUnlock || Levels.prevLevel >= Levels.level)
            return;

        Hub.updateWYBZPrevLevel(wybzDataRoot.module);
        rewardList.playLevelUpAni(Levels.level, AniScrollSpeed);
    }
}
