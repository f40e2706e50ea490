/*
 * Plays through the page of inner arts as a fixed series of steps on the late sample player. The
 * steps build on each other and need their order: a window opened in one is closed in the next,
 * and the reset acts on the art that the step before the question has mastered.
 */
namespace Game.Meta;

/// <summary>The page of inner arts from the first pool to the last, and the windows for a single art.</summary>
public sealed class MindPreview : PlayerPreview
{
    public MindPreview() : base(SamplePlayer.Late)
    {
        Step("the first pool", () =>
        {
            Main.uiNode.eduTab = EduTab.Talent;
            Page.onClickMindTabBtn();
        });
        Step("the next pool is locked", () => Page.mindNode.scrollToView(Mind(11)));
        Step("an art is presented", () => PopupManager.Instance.ShowWindow(new MindRewardWindow(Mind(8))));
        Step("the fourth pool", () =>
        {
            (PopupManager.Instance.GetTopWindow() as MindRewardWindow)?.CloseBtnEvent();
            Master(415);
            Hub.gainMind(Mind(414));
        });
        Step("the last pool", () =>
        {
            Master(602);
            Hub.gainMind(Mind(603));
        });
        Step("the question before a reset", () => PopupManager.Instance.ShowWindow(new MindResetWindow(Mind(602))));
        Step("after the reset", () =>
        {
            (PopupManager.Instance.GetTopWindow() as MindResetWindow)?.CloseBtnEvent();
            Hub.resetMind(Mind(602));
        });
    }

    private TalentUI.TalentMainNode Page => Main.uiNode.talentNode;

    /// <summary>
    /// The id must exist in the configuration, as a missing art isn't handled here.
    /// </summary>
    private MindData Mind(int id) => Hub.mindDataRoot.getData(id)!;

    /// <summary>
    /// The pool is unlocked first and the scroll comes last, because scrollToView finds only arts
    /// whose pool is listed.
    /// </summary>
    private void Master(int id)
    {
        var mind = Mind(id);
        Hub.unlockMindPoolData(mind.pool);
        Hub.gainMind(mind);
        Hub.upgradeMind(mind, mind.upgradeData.maxLevel);
        Page.mindNode.scrollToView(mind);
    }
}
