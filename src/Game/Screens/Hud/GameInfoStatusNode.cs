/*
 * Shows the hero's current and best stage as two bars on the way to the next reward stage, whose
 * boss gives the portrait. reload must come first, since the other methods read the educationNode
 * and the reward list that it sets. From then on reloadView works everything out again from the
 * battle, while reloadRedPoint keeps needRedPoint up to date, which update reads in each frame to
 * time the shake.
 */
namespace EducationUI;

/// <summary>The hero's progress to the next stage with a reward. Its boss shakes now and then while a reward can be claimed.</summary>
public partial class GameInfoStatusNode
{
    private const float aniDelay = 20;
    private const float Full = 100;

    // In percent. So that their labels can be read, bars before the goal end at Crowded at most, and the two bars at least Apart
    // from each other.
    private const float Crowded = 85;
    private const float Apart = 20;

    private EducationNode educationNode = null!;
    /// <summary>
    /// Must be in ascending order of id, as getAimStageIndex searches it by halves.
    /// </summary>
    private List<StageRewardData> stageRewardDataList = [];
    private float curAniDelay;

    public int curStage { get; private set; }

    public int maxStage { get; private set; }

    /// <summary>The next stage with a reward.</summary>
    public int aimStage { get; private set; }

    public int preAimStage { get; private set; }

    /// <summary>Whether a reward can be claimed.</summary>
    public bool needRedPoint { get; private set; }

    private EducationData educationData => educationNode.mainData;

    private BattleObject battleObject => educationNode.battleObject;

    /// <param name="registerEvent">Whether it follows the battle.</param>
    public void reload(EducationNode educationNode, bool registerEvent = true)
    {
        Scope.Renew(educationNode);
        this.educationNode = educationNode;
        stageRewardDataList = educationData.getStageRewardList(true);
        Scope.BindUnlock(educationData.unlockSystemDataRoot.stageInfoNodeUnlockData, isOpen => progressNode.Visible = isOpen);
        progressNode.portraitNode.Clicked.Add(onClickProtraitNode);
        if (registerEvent)
        {
            Scope.Listen(battleObject, it => it.battlePrepareEvent += reloadView); // the battle has no stage before
            Scope.Listen(battleObject, it => it.wavePrepareEvent += reloadView);
            Scope.Listen(battleObject, it => it.waveStayEvent += reloadView);
        }

        Scope.Listen(educationData.stageRewardDataRoot, it => it.redPointChangeEvent += reloadRedPoint);
        reloadRedPoint();
        reloadView();
        // The wait starts out as already over, so the first frame with a claimable reward shakes
        // at once; later shakes are aniDelay apart.
        curAniDelay = aniDelay;
        Scope.EveryFrame(update);
    }

    private void reloadView()
    {
        (curStage, maxStage) = (battleObject.displayStage, battleObject.displayMaxStage);
        var next = getAimStageIndex(maxStage);
        // Past the last reward the goal is the next full hundred, and an exact hundred is its own
        // goal: 250 gives 300, 300 gives 300, 301 gives 400.
        aimStage = next < stageRewardDataList.Count ? stageRewardDataList[next].id : (maxStage - 1) / 100 * 100 + 100;
        preAimStage = next > 0 ? stageRewardDataList[next - 1].id : 0;
        reloadStageIcon();
        progressNode.portraitNode.passed.SelectedIndex = educationData.chapterData is { passStatus: true } ? 1 : 0;

        // The scale starts at the previous reward, but at 0 if the current stage is below it, as
        // its share would be negative. With rewards at 100 and 200, stages 80 and 150 give 40 and
        // 75.
        var start = curStage < preAimStage ? 0 : preAimStage;
        var (cur, max) = (Share(curStage, start), Share(maxStage, start));
        if (maxStage >= aimStage)
            max = Full;
        else if (Full - max < Full - Crowded)
            max = Crowded;
        // With rewards at 100 and 200, stages 150 and 160 give 50 and 60, so the current bar drops
        // to 40. Equal stages need no gap.
        if (max - cur < Apart && maxStage != curStage)
            cur = max - Apart;

        var (now, best) = (progressNode.curStageBar, progressNode.maxStageBar);
        (now.Value, best.Value) = (cur, max);
        now.stageLabel.Text = LocalizedUtils.Format("{0}关", curStage);
        best.stageLabel.Text = LocalizedUtils.Format("{0}关", maxStage);
        progressNode.aimStageLabel.Text = LocalizedUtils.Format("{0}关", aimStage);
        best.stageLabel.Visible = true;
        now.tooClose.SelectedIndex = curStage == maxStage ? 1 : 0;
        best.tooClose.SelectedIndex = curStage == maxStage || maxStage == aimStage ? 1 : 0;
    }

    /// <summary>
    /// start must be below aimStage. The cap holds for both bars; reloadView lifts the best one to
    /// Full once the goal is reached.
    /// </summary>
    private float Share(int stage, int start) => Math.Min((float)(stage - start) * Full / (aimStage - start), Crowded);

    /// <summary>The first reward that the hero has not passed.</summary>
    private int getAimStageIndex(int maxStage)
    {
        // Ids before low are below maxStage, those from high on are not. With 50, 100, 150 and
        // maxStage 100 it returns 1, as an equal id is still the goal; if all are lower, it
        // returns the count.
        var (low, high) = (0, stageRewardDataList.Count);
        while (low < high)
        {
            var middle = (low + high) / 2;
            if (stageRewardDataList[middle].id < maxStage)
                low = middle + 1;
            else
                high = middle;
        }

        return low;
    }

    private void reloadStageIcon()
    {
        // Outside a normal battle, or with a goal beyond the chapter, the previous portrait stays.
        if (battleObject is not { isNormalBattle: true, chapterConfig: { } chapter } || aimStage > chapter.stageLimit)
            return;

        if (chapter.getWaveConfig(aimStage - 1) is { } wave)
            progressNode.portraitNode.portraitNode.ShowBoss(wave.foeIcon);
        else
            Log.Error($"第{aimStage}关没有boss");
    }

    private void reloadRedPoint()
    {
        needRedPoint = educationData.stageRewardDataRoot.redPointStatus == StageRewardRedPointStatus.unlocked;
        progressNode.isRedPoint.SelectedIndex = needRedPoint ? 1 : 0;
    }

    private void update(float dt)
    {
        if (!needRedPoint)
            return;

        curAniDelay += dt;
        if (curAniDelay < aniDelay)
            return;

        curAniDelay = 0;
        progressNode.shakeAni.Play();
    }

    private void onClickProtraitNode()
    {
        educationData.viewStageReward();
        PopupManager.Instance.ShowWindow(new StageRewardWindow());
    }
}
