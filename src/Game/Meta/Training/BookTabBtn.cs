using EducationUI;

namespace TrainingUI;

/// <summary>
/// The tab of the books, with the progress to the next point of Focus. It counts a training level only when its orb arrives,
/// so it lags a little behind the player's data.
/// </summary>
public partial class BookTabBtn
{
    private TrainingDataRoot root = null!;
    private SkeletonAnimation? sa;
    private int curTrainingCount;
    private int prevTrainingCount;
    private int nextTrainingCount;
    private bool canUpgradeTrainingLevel;
    private bool hadBadge;

    public RedPointObj redPointObj { get; private set; } = null!;

    /// <summary>Whether it has yet to count some levels, such as the one that earned the last possible point.</summary>
    public bool IsBehind => canUpgradeTrainingLevel && curTrainingCount < root.currTrainCount;

    public void reload(EducationNode educationNode)
    {
        Scope.Renew(educationNode);
        root = educationNode.mainData.trainingDataRoot;
        curTrainingCount = root.currTrainCount;
        (prevTrainingCount, nextTrainingCount) = (root.prevTrainCount, root.nextTrainCount);
        canUpgradeTrainingLevel = root.canUpgradeTrainingLevel;
        redPointObj = Scope.BindBadge(RedPointKey.TrainingEduTabBookTab, onRedPointStatusChange);
        Scope.Listen(educationNode.mainData, it =>
        {
            it.trainingLevelUpgradeEvent += TellTutorial;
            it.resetEndEvent += Redraw;
        });
        progressBar.levelUpAnime.SetHook("changeText", () =>
        {
            reloadResource();
            reloadRedPointImmediate();
        });
        Redraw();
    }

    /// <summary>Counts a training level, when its orb has arrived.</summary>
    public void runGetAnime()
    {
        if (!canUpgradeTrainingLevel || IsDisposed)
            return;

        curTrainingCount++;
        progressBar.getAnime.Play();
        reloadView();
        if (curTrainingCount < nextTrainingCount)
            return;

        root.getTrainingCount(curTrainingCount, out prevTrainingCount, out nextTrainingCount);
        if (prevTrainingCount >= root.prevTrainCount)
        {
            canUpgradeTrainingLevel = root.canUpgradeTrainingLevel;
            reloadResource();
        }

        Celebrate();
    }

    private void Celebrate()
    {
        var icon = progressBar.iconNode;
        sa ??= UIEffect.Show("eft_ui_2", progressBar, icon.Position + icon.Size / 2);
        var canLearn = redPointObj.isRedPoint;
        var seconds = SkeletonAnimation.SetAnimation(sa, canLearn ? "ui2" : "ui1");
        progressBar.levelUpAnime.Play(reloadView);
        if (canLearn)
            Scope.After(seconds, Finish);

        static void Finish() => GuideDataHandler.PostNotification(GuideNotification.FocusGetAnimeFinishNotification);
    }

    private void Redraw()
    {
        reloadView();
        reloadResource();
        reloadRedPointImmediate();
    }

    private void reloadView()
    {
        var needed = nextTrainingCount - prevTrainingCount;
        var done = canUpgradeTrainingLevel ? curTrainingCount - prevTrainingCount : needed;
        progressBar.Value = needed > 0 ? done * 100.0 / needed : 0;
        progressBar.titleLabel.Text = $"{done}/{needed}";
    }

    private void reloadResource() =>
        progressBar.iconNode.Text = canUpgradeTrainingLevel ? "+1" : LocalizedUtils.StringForKey("已满");

    private void reloadRedPointImmediate() => redPointStatus.ShowBadge(redPointObj);

    /// <summary>A red point that training has just earned only appears with the level-up animation, after the orb.</summary>
    private void onRedPointStatusChange(RedPointObj badge)
    {
        if (hadBadge || Selected || badge.isNew || !IsBehind)
            redPointStatus.ShowBadge(badge);
        hadBadge = badge.isRedPoint || badge.isNew;
    }

    private void TellTutorial()
    {
        if (redPointObj.isRedPoint)
            GuideDataHandler.PostNotification(GuideNotification.Guide11CheckNotification);
    }
}
