/*
 * Tells a story in timed steps: OnInit hides the parts and schedules Type, which repeats for each
 * letter, then come ShowHint and finally ShowAll. The pending step lives in the Telling scope, so
 * a tap can drop it and jump to the end. The isOver flag decides whether a tap completes the story
 * or closes the window and runs the callback.
 */
using TrialUI;

namespace Game.Modes;

/// <summary>The story at the beginning of a trial, shown letter by letter. One tap shows all of it, the next starts the run.</summary>
/// <param name="place">The address of the trial's picture.</param>
/// <param name="guest">The address of a picture: an opponent who changes, and so is not in the trial's own.</param>
public sealed class TrialIntroduceWindow(string place, string title, string desc, string bookNameDesc, Action callBack, string guest = "")
    : BattleWindow<TrialIntroduceMainNode, TrialIntroduceNode>
{
    private const float Fade = 0.5f;
    private const float SecondsPerCharacter = 0.1f;
    private const float PauseBeforeHint = 1;

    private TypingEffect? typingEffect;
    private bool isOver;

    public override bool CanAppQuit => false;

    public override BattleWindowPauseType pauseType => BattleWindowPauseType.Never;

    private UIObject[] Parts => [viewNode.descLabel, viewNode.bookNameLabel, viewNode.startLabel, viewNode.startBg];

    /// <summary>The remaining steps of the story.</summary>
    private Scope Telling { get; set; } = null!;

    protected override void OnInit()
    {
        base.OnInit();
        EndWithRun();
        HadPopupAni = false;
        (viewNode.placePicture.Url, viewNode.guestPicture.Url) = (place, guest);
        viewNode.titleLabel.Text = title;
        viewNode.descLabel.Text = desc;
        viewNode.bookNameLabel.Text = LocalizedUtils.Format("————{0}", bookNameDesc);
        viewNode.bookNameLabel.Visible = bookNameDesc.Length > 0;
        // All parts start transparent. Type uncovers the description at its first step, after the
        // typing effect has started on the label, so the full text does not flash up beforehand.
        foreach (var part in Parts)
            part.Alpha = 0;
        typingEffect = new TypingEffect(viewNode.descLabel);
        typingEffect.Start();
        Telling = Scope.Fresh(nameof(Telling));
        Telling.After(Fade, Type);
        Clicked.Add(onClickAction);
    }

    protected override void DoHideAnimation() => CloseAfter(UIAction.createSequence(this).Append(UITweenConvert.fadeTo(this, 0, Fade)));

    /// <summary>
    /// Prints one step and schedules itself again until PrintNext returns false, which ends the
    /// typing.
    /// </summary>
    private void Type()
    {
        viewNode.descLabel.Alpha = 1;
        if (typingEffect!.PrintNext())
        {
            Telling.After(SecondsPerCharacter, Type);
            return;
        }

        UITweenConvert.fadeTo(viewNode.bookNameLabel, 1, Fade);
        // The hint waits for the author line to fade in: 0.5 + 1 = 1.5 seconds with a book name, 1
        // second without.
        Telling.After((viewNode.bookNameLabel.Visible ? Fade : 0) + PauseBeforeHint, ShowHint);
    }

    private void ShowHint()
    {
        UITweenConvert.fadeTo(viewNode.startLabel, 1, Fade);
        UITweenConvert.fadeTo(viewNode.startBg, 1, Fade);
        Telling.After(Fade, ShowAll);
    }

    /// <summary>
    /// Reached by an early tap or as the last step of the story itself, and either way the next tap
    /// starts the run.
    /// </summary>
    private void ShowAll()
    {
        isOver = true;
        // Pending steps go first, or Type and ShowHint would carry on over the finished picture.
        Telling.Clear();
        typingEffect?.Cancel();
        foreach (var part in Parts)
        {
            // A fade still running would overwrite the full alpha set below.
            UIAction.stopAllActions(part);
            part.Alpha = 1;
        }
    }

    private void onClickAction()
    {
        if (!isOver)
        {
            ShowAll();
            return;
        }

        // The handler is removed before the closing fade, during which another tap would otherwise
        // run callBack twice.
        Clicked.Remove(onClickAction);
        CloseBtnEvent();
        callBack();
    }
}
