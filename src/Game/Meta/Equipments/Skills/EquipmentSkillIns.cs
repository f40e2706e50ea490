namespace Game.Meta;

/// <summary>A skill of a weapon in battle: it counts the strikes that make it ready.</summary>
public sealed class EquipmentSkillIns(EquipmentIns equipmentIns, EquipmentSkillInstance instance)
{
    public event Action? changeTriggerNumEvent;

    public event Action? triggerStartEvent;

    public EquipmentIns equipmentIns { get; } = equipmentIns;

    public EquipmentSkillInstance instance { get; } = instance;

    /// <summary>So often it acts each time.</summary>
    public int triggerCount { get; private set; }

    /// <summary>Strikes since it was last used.</summary>
    public int currentTriggerNum { get; private set; }

    /// <summary>What runs it on the hero.</summary>
    public EquipmentSkill? equipmentSkill { get; set; }

    /// <summary>The skill in its place on a second weapon that is lent to the hero.</summary>
    public EquipmentSkillIns? targetIns { get; set; }

    public EquipmentSkillConfig config => instance.config;

    public string name => instance.name;

    public int triggerNum => config.triggerNum;

    public bool canTrigger => currentTriggerNum >= triggerNum;

    public void start()
    {
        triggerCount = config.triggerCount;
        equipmentSkill = null;
    }

    public void stop()
    {
        equipmentSkill = null;
        changeTriggerNumEvent = null;
    }

    public void addTriggerNum() => Count(currentTriggerNum + 1);

    public void resetTriggerNum() => Count(0);

    public void triggerStart() => triggerStartEvent?.Invoke();

    public void setTriggerCountRate(int rate) => triggerCount = rate * config.triggerCount;

    private void Count(int strikes)
    {
        currentTriggerNum = strikes;
        changeTriggerNumEvent?.Invoke();
    }
}
