using GuideUI;

namespace Game.Guide;

public enum NPCGuideStepStatus { None, ShowInPrepare, ShowIn, ShowTextPrepare, ShowText, ShowTextEnd, ShowOutPrepare, ShowOut }

/// <summary>A step in which the narrator shows her texts, one for each tap, and the hand may point at a control.</summary>
public partial class NPCGuideStep : GuideStep
{
    /// <summary>Number of presses after which a step counts as stuck: the control doesn't complete it.</summary>
    private const int VainPresses = 3;

    private NPCGuideStepStatus _textStatus;
    private int _playTextIndex;
    private int presses;

    /// <summary>Replacements for keys in this step's texts.</summary>
    protected Dictionary<string, string>? textReplaceDict { get; set; }

    protected override bool IsStuck =>
        !config.WeakGuide && !(_hadTexts && CanTouchEvent()) && (presses >= VainPresses || !Layer.CanReachTarget);

    private bool _hadTexts => config.TextList.Count > 0;

    private GuideTextConfig Line => GetTextData(_playTextIndex);

    private bool IsLastLine => _playTextIndex == config.TextList.Count - 1;

    public static IPopupWindow? GetTopWindow() => PopupManager.Instance.GetTopWindow();

    public GuideTextConfig GetTextData(int index) => config.TextList[index];

    public override void Start()
    {
        if (status != GuideStepStatus.None)
            return;

        base.Start();
        (_textStatus, _playTextIndex, presses) = (NPCGuideStepStatus.None, 0, 0);
        Running.Hear(GuideNotification.TouchGuideLayerMaskNotification, _ => TouchGuideLayerMaskEvent());
    }

    public override void StepProcess()
    {
        base.StepProcess();
        _textStatus = _hadTexts ? NPCGuideStepStatus.ShowInPrepare : NPCGuideStepStatus.None;
    }

    public override void StepComplete()
    {
        _textStatus = NPCGuideStepStatus.None;
        base.StepComplete();
    }

    /// <summary>The text beside the hand stays until the control is pressed, as the next step expects.</summary>
    public virtual bool CanTouchEvent() =>
        config is { StepCompleteNotification: "", StepCompleteByShowWindow: false, StepCompleteByHideWindow: false, WeakGuide: false };

    /// <summary>Points at the target, lets touches through in one area and lights another. Without a target the guide ends.</summary>
    protected void SetGestures(UIObject? targetObj, UIObject? areaObj, UIObject? bgAreaObj, string? gesturesTypeString = null)
    {
        if (targetObj is not { IsDisposed: false })
        {
            StepEnd();
            return;
        }

        Layer.PlayGesturesNode(gesturesTypeString ?? config.GesturesTypeString, config.HadGestures, config.HadEffect);
        Layer.PointToTarget(targetObj, areaObj ?? targetObj, bgAreaObj ?? targetObj, config.HadAni, config.WeakGuide);
        OnTouch(targetObj, () => presses++);
    }

    protected override void ProcessUpdateStatus()
    {
        if (config.StepCompleteByShowWindow && presses > 0 && !Layer.CanReachTarget)
        {
            // The window that the press opens covers the control already.
            presses = 0;
            Layer.StopPointing();
        }

        switch (_textStatus)
        {
            case NPCGuideStepStatus.ShowInPrepare:
                ShowLine();
                break;
            case NPCGuideStepStatus.ShowIn:
                _textStatus = NPCGuideStepStatus.ShowTextPrepare;
                Layer.PlayShowInAnimation(() => AfterAnimation(NPCGuideStepStatus.ShowText));
                break;
            case NPCGuideStepStatus.ShowText:
                _textStatus = NPCGuideStepStatus.ShowTextEnd;
                break;
            case NPCGuideStepStatus.ShowOut:
                StepComplete();
                break;
        }
    }

    protected virtual void TouchGuideLayerMaskEvent()
    {
        if (_textStatus != NPCGuideStepStatus.ShowTextEnd || !IsGuidingStep() || !CanTouchEvent())
            return;

        if (IsLastLine)
            ShowOut(NPCGuideStepStatus.ShowOut);
        else
            NPCTextTouchFinish();
    }

    /// <summary>Shows the next text in place of this one. If its position differs, the box closes and opens again.</summary>
    private void NPCTextTouchFinish()
    {
        var place = Line.Location;
        _playTextIndex++;
        if (Line.Location == place)
        {
            ShowLine();
            return;
        }

        Global.Instance.SetTouchStatus(GuideNodeLayerTouchStatus.Block);
        ShowOut(NPCGuideStepStatus.ShowInPrepare);
    }

    private void ShowLine()
    {
        Layer.ReloadNPCDialogText(Line, textReplaceDict);
        Layer.npcDialogNode.npcTextNode.more.Visible = CanTouchEvent();
        _textStatus = NPCGuideStepStatus.ShowIn;
    }

    private void ShowOut(NPCGuideStepStatus then)
    {
        _textStatus = NPCGuideStepStatus.ShowOutPrepare;
        Layer.PlayShowOutAnimation(() => AfterAnimation(then));
    }

    private void AfterAnimation(NPCGuideStepStatus next)
    {
        if (status != GuideStepStatus.Process)
            return;

        _textStatus = next;
        Global.Instance.SetTouchStatus(GuideNodeLayerTouchStatus.Normal);
    }
}

/// <summary>A step that only shows texts.</summary>
public class NPCDialogueStep : NPCGuideStep;
