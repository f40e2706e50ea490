/*
 * Runs the introduction as a small state machine, updated every frame. OnInit ties an action to
 * each state: Prepare counts frames, Stay types the text, Anim stops the game's time and waits,
 * and Over closes the window. The states advance by themselves up to Anim; a tap cuts the typing
 * short or leaves Anim. The callback runs from HideImmediately, after the window has gone.
 */
using GameIntroduceUI;

namespace Game.UI;

/// <summary>The introduction for a new player, shown letter by letter. The first battle waits for his tap.</summary>
public sealed class GameIntroduceWindow : BattleWindow<GameIntroduceMainNode, GameIntroduceNode>
{
    private const int FramesBeforeTyping = 5;
    private const float SecondsPerLetter = 0.1f;
    private const string StoppedTime = "stopped time";

    private readonly StatusObject<GameIntroduceWindowStatus> statusObject = new();
    private readonly string text;
    private Action? callback;
    /// <summary>
    /// Null until BeginTyping; Type and WaitForTap use it, and both come after that.
    /// </summary>
    private TypingEffect typingEffect = null!;
    private int frames;
    /// <summary>
    /// Seconds since the last letter was printed.
    /// </summary>
    private float sinceLetter;

    /// <param name="callback">Called once, when the window has closed.</param>
    public GameIntroduceWindow(Action callback, string text) => (this.callback, this.text, HadPopupAni) = (callback, text, false);

    public override bool CanAppQuit => false;

    public GameIntroduceWindowStatus Status => statusObject.status;

    public override void CloseBtnEvent()
    {
        GuideDataHandler.PostNotification(GuideNotification.Guide9CheckNotification);
        base.CloseBtnEvent();
    }

    /// <summary>Lets the battle go on, however the window closes.</summary>
    public override void HideImmediately()
    {
        // Without a main screen there is no battle to go on, so the callback is dropped. The field
        // is cleared before the base call, so that closing again from within it can't run the
        // callback twice.
        var goOn = HasMainScreen ? callback : null;
        callback = null;
        base.HideImmediately();
        goOn?.Invoke();
    }

    protected override void OnInit()
    {
        base.OnInit();
        viewNode.descLabel.Text = "";
        viewNode.continueLabel.Text = LocalizedUtils.StringForKey("点击继续");
        viewNode.continueLabel.Visible = false;
        mainNode.Clicked.Add(OnTap);

        statusObject.updateActions[GameIntroduceWindowStatus.Prepare] = CountFrame;
        statusObject.statusActions[GameIntroduceWindowStatus.Stay] = BeginTyping;
        statusObject.updateActions[GameIntroduceWindowStatus.Stay] = Type;
        statusObject.statusActions[GameIntroduceWindowStatus.Anim] = WaitForTap;
        // Dropping the named scope runs what WaitForTap deferred, which sets the time scale back
        // to 1.
        statusObject.leaveActions[GameIntroduceWindowStatus.Anim] = _ => Scope.Drop(StoppedTime);
        statusObject.statusActions[GameIntroduceWindowStatus.Over] = CloseBtnEvent;
        // Set after the actions are registered, so that no state is entered without its action.
        statusObject.status = GameIntroduceWindowStatus.Prepare;
        Scope.EveryFrame(statusObject.update);
    }

    protected override void DoHideAnimation() => HideImmediately();

    private void CountFrame(float seconds)
    {
        // The fifth update moves on to Stay.
        if (++frames >= FramesBeforeTyping)
            statusObject.status = GameIntroduceWindowStatus.Stay;
    }

    private void BeginTyping()
    {
        // The label gets the whole text first, since the effect works on what the label holds.
        viewNode.descLabel.Text = text;
        typingEffect = new TypingEffect(viewNode.descLabel);
        typingEffect.Start();
    }

    private void Type(float seconds)
    {
        sinceLetter += seconds;
        if (sinceLetter < SecondsPerLetter)
            return;

        // Reset to zero, not reduced by the interval, so a frame prints one letter at most. With
        // frames of 0.04 s, a letter comes on every third, at 0.12 s.
        sinceLetter = 0;
        if (!typingEffect.PrintNext())
            statusObject.status = GameIntroduceWindowStatus.Anim;
    }

    private void WaitForTap()
    {
        // A tap can lead here in the middle of the typing, so the effect is ended first.
        typingEffect.Cancel();
        (viewNode.continueLabel.Visible, viewNode.continueLabel.Alpha) = (true, 0);
        UITweenConvert.fadeTo(viewNode.continueLabel, 0.8f, 0.2f);
        Time.Scale = 0;
        Scope.Fresh(StoppedTime).Defer(static () => Time.Scale = 1);
    }

    private void OnTap()
    {
        // Taps during Prepare and Over are ignored; during Prepare there is no typing effect to
        // cancel yet.
        if (Status == GameIntroduceWindowStatus.Anim)
            statusObject.status = GameIntroduceWindowStatus.Over;
        else if (Status == GameIntroduceWindowStatus.Stay)
            statusObject.status = GameIntroduceWindowStatus.Anim;
    }
}

/// <summary>The window's states: a short pause, typing, waiting for the tap, closed.</summary>
public enum GameIntroduceWindowStatus
{
    /// <summary>
    /// Zero, the default value of the enum, names no state.
    /// </summary>
    Prepare = 1, Stay = 2, Anim = 3, Over = 4,
}
