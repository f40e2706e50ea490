namespace Game.Meta;

/// <summary>A weapon's skill in battle. Counts the normal attacks that charge it.</summary>
public sealed class EquipmentSkillIns(EquipmentIns equipmentIns, EquipmentSkillInstance instance)
{
    public event Action? changeTriggerNumEvent;

    public event Action? triggerStartEvent;

    public EquipmentIns equipmentIns { get; } = equipmentIns;

    public EquipmentSkillInstance instance { get; } = instance;

    /// <summary>How often the skill acts each time it is used.</summary>
    public int triggerCount { get; private set; }

    /// <summary>The number of normal attacks that hit a foe since the last use.</summary>
    public int currentTriggerNum { get; private set; }

    /// <summary>The battle skill on the hero that runs it.</summary>
    public EquipmentSkill? equipmentSkill { get; set; }

    /// <summary>The skill that replaces it while a second weapon is lent to the hero.</summary>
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
