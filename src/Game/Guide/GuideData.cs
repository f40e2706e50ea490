namespace Game.Guide;

/// <summary>A guide of the tutorial: it starts when all its triggers allow it, and runs its steps. Only its two counts are saved.</summary>
public sealed partial class GuideData : UnitSimpleData<GuideConfig>
{
    private const int NoJump = -1;

    public Action? saveGuideAction { get; set; }

    [Saved] public int completeCount { get; set; }

    [Saved] public int triggerCount { get; set; }

    public List<GuideTrigger> conditionList { get; private set; } = null!;

    public List<GuideStep> stepList { get; private set; } = null!;

    public int stepIndex { get; private set; }

    /// <summary>The step to start at or to go to next; -1 for the usual one.</summary>
    public int nextStepIndex { get; set; } = NoJump;

    public GuideStep? currentStep { get; private set; }

    /// <summary>A step has given the player something, which must not happen twice.</summary>
    public bool HasGiven { get; set; }

    /// <summary>Replaces "[equipName]" in the texts.</summary>
    public string equipName { get; set; } = "";

    /// <summary>The equipment that a trigger has chosen for the steps to point at.</summary>
    public EquipmentInstance? equipmentInstance { get; set; }

    public bool hasComplete => completeCount >= config.CompleteLimit;

    public bool IsLastStep => stepList.Count == stepIndex + 1;

    private static GuideDataHandler Handler => GuideDataHandler.Instance;

    public override void initialize()
    {
        base.initialize();
        (conditionList, stepList) = ([], []);
    }

    /// <summary>Starts the guide if it is not complete and all its triggers allow it.</summary>
    public bool checkTrigger()
    {
        if (hasComplete || stepList.Count == 0)
            return false;

        conditionList.ForEach(static trigger => trigger.reset());
        if (!conditionList.TrueForAll(static trigger => trigger.checkTrigger()))
        {
            nextStepIndex = NoJump; // a trigger's choice of the first step holds for this check only
            return false;
        }

        Global.Instance.CreateGuideLayerNode();
        Handler.currentGuideData = this;
        Handler.IsGuiding = true;
        Global.Instance.controlType = GlobalControlType.Guide;
        stepStart();
        if (config.TriggerToSaveData)
            Count(1, 1);
        return true;
    }

    public void stepStart()
    {
        stepIndex = 0;
        GoTo(0);
    }

    public void stepNext() => GoTo(stepIndex + 1);

    public void getCurrentStep()
    {
        currentStep?.Stop();
        currentStep = stepList[stepIndex];
        currentStep.Start();
    }

    public void stepEnd()
    {
        if (!config.TriggerToSaveData)
            Count(1, 1);
        Leave();
        PopupManager.Instance.AddAnimation(AnimationOption.GuideUnlockSystem);
        PopupManager.Instance.TriggerAniOption();
    }

    /// <summary>Ends the guide without counting it as done.</summary>
    public void Leave()
    {
        currentStep?.ClearGuideData();
        (currentStep, nextStepIndex) = (null, NoJump);
        Global.Instance.HiddenGuideLayerNode();
        Global.Instance.controlType = GlobalControlType.User;
        Handler.currentGuideData = null;
        Handler.IsGuiding = false;
    }

    /// <summary>Ends the guide for a player who has gone. It comes again, also if it counts from its start, unless it has given him something.</summary>
    public void Postpone()
    {
        if (config.TriggerToSaveData && !HasGiven)
            Count(-1, -1);
        Leave();
    }

    public void UpdateStatus() => currentStep?.UpdateStatus();

    public void complete()
    {
        if (!hasComplete)
            Count(config.CompleteLimit, config.Trigger?.Limit ?? 0);
    }

    public void reset() => Count(-completeCount, -triggerCount);

    public override void clean()
    {
        if (currentStep != null)
            Leave();
        conditionList.ForEach(static trigger => trigger.ClearGuideData());
        base.clean();
    }

    protected override void reloadDataByConfig() => id = config.Id;

    protected override void updateValue()
    {
        foreach (var name in config.Trigger?.Condition?.List ?? [])
        {
            if (GuideClassRegistry.Create<GuideTrigger>(name) is { } trigger)
                conditionList.Add(trigger);
            else
                Log.Error($"没找到触发实例：guideId:{id}, guideName:{config.GuideName}, triggerName:{name}");
        }

        conditionList.ForEach(trigger => trigger.reload(this));
        foreach (var entry in config.Step)
        {
            if (GuideClassRegistry.Create<GuideStep>(entry.InstanceName) is not { } step)
            {
                Log.Error(
                    $"没找到步骤实例：guideId:{id}, guideName:{config.GuideName}, stepId:{entry.Id}, step instanceName:{entry.InstanceName}");
                continue;
            }

            step.reload(this, entry);
            stepList.Add(step);
        }
    }

    /// <summary>After the last step, the current one starts again.</summary>
    private void GoTo(int usual)
    {
        var wanted = nextStepIndex == NoJump ? usual : nextStepIndex;
        nextStepIndex = NoJump;
        if (wanted < stepList.Count)
            stepIndex = wanted;
        getCurrentStep();
    }

    private void Count(int completed, int triggered)
    {
        completeCount += completed;
        triggerCount += triggered;
        saveGuideAction?.Invoke();
    }
}
