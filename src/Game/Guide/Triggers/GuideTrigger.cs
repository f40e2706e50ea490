using EducationUI;

namespace Game.Guide;

/// <summary>A condition of a guide. It may also listen to the event at which the guide tries to start.</summary>
public abstract class GuideTrigger
{
    private readonly Scope listening = new();
    private readonly int run = GameLoop.Run;
    private bool _isDestroyed;

    public bool triggered { get; private set; }

    public GuideData data { get; private set; } = null!;

    protected GuideConfig config => data.config;

    protected static EducationNode? educationNode => EducationNode.Instance;

    protected static bool NoWindowIsOpen => UIRoot.Instance.TopWindow == null;

    public static bool checkGuideComplete(int guideId) => GuideDataHandler.Instance.dataRoot.getData(guideId)?.hasComplete != false;

    public static bool checkGuideListComplete(IEnumerable<int> guideIds) => guideIds.All(checkGuideComplete);

    public void reload(GuideData data)
    {
        this.data = data;
        reset();
    }

    public void reset() => triggered = false;

    public bool checkTrigger() => triggered = CheckTrigger();

    /// <summary>Tries to start the guide, if the player is in control.</summary>
    public void CheckCanOperation()
    {
        // In tests and previews the notification centre outlives a run of the game.
        if (run != GameLoop.Run)
            ClearGuideData();
        if (!_isDestroyed && !GuideDataHandler.IsSwitchedOff && !Global.Instance.DontTriggerGuide && !GuideDataHandler.Instance.IsGuiding
            && !GuideDataHandler.IsHeroAlone)
            data.checkTrigger();
    }

    public void ClearGuideData()
    {
        _isDestroyed = true;
        ClearNotification();
    }

    /// <summary>Whether the condition holds now.</summary>
    protected abstract bool CheckTrigger();

    protected void Hear(string notification, NotificationDelegate? handler = null) =>
        listening.Hear(notification, handler ?? (_ => CheckCanOperation()));

    private void ClearNotification() => listening.Clear();
}

/// <summary>When the player returns to the main screen without open windows.</summary>
public sealed class BackHomeGuideTrigger : GuideTrigger
{
    public BackHomeGuideTrigger() => Hear(GuideNotification.BackHomeGuideCheckNotification);

    protected override bool CheckTrigger() => educationNode != null && Global.Instance.IsEduScene() && NoWindowIsOpen;
}

/// <summary>Holds while no window is open. It starts nothing by itself.</summary>
public sealed class MainSceneGuideTrigger : GuideTrigger
{
    protected override bool CheckTrigger() => NoWindowIsOpen;
}

/// <summary>When the last window has closed. The configuration may name that window.</summary>
public sealed class PopupCloseGuideTrigger : GuideTrigger
{
    public PopupCloseGuideTrigger() => Hear(GuideNotification.PopupWindowOnHideNotification, message =>
    {
        if (config.Trigger.ResourceName.Length == 0 || config.Trigger.ResourceName == message.UserInfo as string)
            CheckCanOperation();
    });

    protected override bool CheckTrigger() => NoWindowIsOpen;
}
