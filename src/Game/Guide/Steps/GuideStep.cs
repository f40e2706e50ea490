using EducationUI;
using GuideUI;

namespace Game.Guide;

public enum GuideStepStatus { None, Start, Prepare, Process, Complete }

/// <summary>
/// A step of a guide. It covers the screen, takes a frame each to start and to prepare, and runs until it is completed.
/// If the player can't go on, the step ends its guide.
/// </summary>
public abstract partial class GuideStep
{
    /// <summary>Real seconds for which a step may be stuck. Windows open, and banners pass, in less time.</summary>
    private const float Patience = 4;

    private const float BackgroundFade = 0.1f;

    private float stuckFor;

    public GuideStepConfig config { get; private set; } = null!;

    public GuideData guideData { get; private set; } = null!;

    public GuideStepStatus status { get; protected set; }

    protected static EducationNode Main => EducationNode.Instance!;

    protected static EducationData Hub => Main.mainData;

    protected static EducationUINode Ui => Main.uiNode;

    protected static GuideNodeLayer Layer => Global.Instance.GuideLayer!;

    /// <summary>The step's subscriptions and its pause of the game. It is cleared when the step stops.</summary>
    protected Scope Running { get; } = new();

    /// <summary>Whether the player has no way to complete the step.</summary>
    protected virtual bool IsStuck => false;

    /// <summary>Seconds of this frame in game time, or in real time while the game is paused.</summary>
    protected static float GameDelta => Time.Scale > 0 ? Time.Delta : Time.UnscaledDelta;

    public void reload(GuideData guideData, GuideStepConfig stepConfig) =>
        (this.guideData, config, status) = (guideData, stepConfig, GuideStepStatus.None);

    public virtual void Start()
    {
        if (status != GuideStepStatus.None)
            return;

        (status, stuckFor) = (GuideStepStatus.Start, 0);
        ListenForCompletion();
        Layer.SetBackgroundVisible();
        UIAction.stopAllActions(Layer.bgGuideNode);
        if (config.HadBackground)
            UITweenConvert.fadeTo(Layer.bgGuideNode, 1, BackgroundFade);
        else
            Layer.bgGuideNode.Alpha = 0;
        if (config.NeedPause)
            Pause(Main);
        StatManager.gt_guide(guideData.id, $"guideid_{guideData.id}_stepid_{config.Id}");
    }

    public void Stop()
    {
        Running.Clear();
        status = GuideStepStatus.None;
    }

    public void UpdateStatus()
    {
        switch (status)
        {
            case GuideStepStatus.Start:
                StepPrepare();
                break;
            case GuideStepStatus.Prepare:
                StepProcess();
                break;
            case GuideStepStatus.Process:
                ProcessUpdateStatus();
                stuckFor = status == GuideStepStatus.Process && IsStuck ? stuckFor + Time.UnscaledDelta : 0;
                if (stuckFor > Patience)
                    StepEnd();
                break;
            case GuideStepStatus.Complete when config.NeedGuideEnd:
                StepEnd();
                break;
            case GuideStepStatus.Complete:
                StepIn();
                break;
        }
    }

    public bool IsGuidingStep() =>
        GuideDataHandler.Instance is { IsGuiding: true } handler && handler.currentGuideData == guideData && guideData.currentStep == this;

    public void HandlerStepComplete()
    {
        if (IsGuidingStep())
            StepComplete();
    }

    public virtual void StepPrepare() => status = GuideStepStatus.Prepare;

    public virtual void StepProcess() => status = GuideStepStatus.Process;

    public virtual void StepComplete() => status = GuideStepStatus.Complete;

    public void StepIn() => guideData.stepNext();

    /// <summary>Ends the whole guide.</summary>
    public void StepEnd()
    {
        if (!IsGuidingStep())
            return;

        Stop();
        guideData.stepEnd();
    }

    public void ClearGuideData() => Stop();

    protected virtual void ProcessUpdateStatus() { }

    /// <summary>Disables scrolling of the list until the step stops.</summary>
    protected void ForbiddenTouchEffect(UIList list)
    {
        if (list.Scroll is not { } pane)
            return;

        pane.TouchEnabled = false;
        Running.Defer(() => pane.TouchEnabled = true);
    }

    /// <summary>Calls the action for a touch on the element or within it, before any other handler.</summary>
    protected void OnTouch(UIObject element, Action action)
    {
        Action<EventContext> handler = _ => action();
        element.TouchBegan.AddCapture(handler);
        Running.Defer(() => element.TouchBegan.Remove(handler));
    }

    private void ListenForCompletion()
    {
        if (config.StepCompleteNotification.Length > 0)
            Running.Hear(config.StepCompleteNotification, _ => HandlerStepComplete());
        if (config.StepCompleteByShowWindow)
            Running.Hear(GuideNotification.PopupWindowOnShowNotification, CompleteIfOwnWindow);
        if (config.StepCompleteByHideWindow)
            Running.Hear(GuideNotification.PopupWindowOnHideNotification, CompleteIfOwnWindow);
        if (!config.WeakGuide)
            return;

        OnTouch(UIRoot.Instance, HandlerStepComplete);
        Running.Listen(Global.Instance, it => it.onClickQuitButtonEvent += HandlerStepComplete);
    }

    private void CompleteIfOwnWindow(NotificationMessage message)
    {
        if (message.UserInfo as string == config.ResourceName)
            HandlerStepComplete();
    }

    private void Pause(EducationNode main)
    {
        main.increasePauseCount();
        Running.Defer(() =>
        {
            if (!main.destroying)
                main.decreasePauseCount();
        });
    }
}
