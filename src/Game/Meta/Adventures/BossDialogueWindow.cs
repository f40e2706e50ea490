using EducationUI;

namespace Game.Meta;

/// <summary>A narrator's line, shown letter by letter. A double tap completes it; then a tap closes it.</summary>
public sealed class BossDialogueWindow : BattleWindow<BossDialogueMainNode, BossDialogueNode>
{
    private const float SecondsEach = 0.1f;
    private const float Afterwards = 1;
    private const float Fade = 1 / 6f;

    private readonly string _text;
    private Action? callback;
    private TypingEffect? typing;

    public BossDialogueWindow(Action? callback, string text)
    {
        (this.callback, _text) = (callback, LocalizedUtils.StringForKey(text));
        HadPopupAni = false;
    }

    public override bool CanAppQuit => false;

    /// <summary>Seconds after which the complete line closes by itself; below 0 never.</summary>
    public float autoCloseTime { get; init; } = -1;

    public BossDialogueWindowStatus status { get; private set; } = BossDialogueWindowStatus.Stay;

    protected override void OnInit()
    {
        base.OnInit();
        var label = viewNode.descLabel;
        label.Text = _text;
        typing = new TypingEffect(label);
        typing.Start();
        typing.PrintAll(SecondsEach);
        var reading = _text.Length * SecondsEach + Afterwards;
        UIAction.runDelayAction(this, reading, ShowAll);
        if (autoCloseTime >= 0)
            UIAction.runDelayAction(this, reading + autoCloseTime, GoOn);
        mainNode.Clicked.Add(OnTap);
    }

    /// <summary>Its dark ground fills the screen, and would be seen as a shrinking rectangle.</summary>
    protected override void DoHideAnimation()
    {
        if (PopupManager.Instance.GetSecondWindow() == null)
            Backdrop.FadeTo(0, Fade);
        CloseAfter(UIAction.createSequence(this).Append(UITweenConvert.fadeTo(this, 0, Fade)));
    }

    private void ShowAll()
    {
        typing!.Cancel();
        status = BossDialogueWindowStatus.Over;
    }

    private void OnTap(EventContext tap)
    {
        if (status == BossDialogueWindowStatus.Over)
            GoOn();
        else if (tap.ClickCount > 1)
            ShowAll();
    }

    private void GoOn()
    {
        var goOn = callback;
        callback = null;
        CloseBtnEvent();
        goOn?.Invoke();
    }
}

public enum BossDialogueWindowStatus
{
    /// <summary>The letters are still appearing.</summary>
    Stay = 1,
    Over = 2,
}
