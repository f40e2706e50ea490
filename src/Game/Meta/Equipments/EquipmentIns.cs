namespace Game.Meta;

/// <summary>A piece of equipment in battle.</summary>
public sealed class EquipmentIns(EquipmentInstance data)
{
    public EquipmentConfig config { get; } = data.config;

    public EquipmentInstance instance { get; } = data;

    /// <summary>The skills that have a button, in their order. Only weapons have any.</summary>
    public List<EquipmentSkillIns> activeSkillList { get; private set; } = [];

    /// <summary>All its skills, by id.</summary>
    public Dictionary<int, EquipmentSkillIns> skills { get; private set; } = [];

    /// <summary>Multiplies how often its skills act.</summary>
    public int triggerCountRate { get; private set; } = 1;

    /// <summary>What is seen of it.</summary>
    public SkinIns? skinIns { get; set; }

    /// <summary>The hero has what it gives.</summary>
    public bool enabled { get; set; }

    /// <summary>A second weapon that is lent to the hero: its skills are shown instead.</summary>
    public EquipmentIns? targetIns { get; set; }

    public void start()
    {
        triggerCountRate = 1;
        (activeSkillList, skills) = ([], []);
        foreach (var owned in instance.skills)
        {
            var skill = skills[owned.id] = new EquipmentSkillIns(this, owned);
            if (!owned.passive)
                activeSkillList.Add(skill);
            skill.start();
        }
    }

    public void stop()
    {
        setTriggerCountRate(1);
        foreach (var skill in skills.Values)
            skill.stop();
        skills.Clear();
    }

    public void setTriggerCountRate(int rate)
    {
        triggerCountRate = rate;
        foreach (var skill in skills.Values)
            skill.setTriggerCountRate(rate);
    }
}
