namespace Game.Meta;

/// <summary>A piece of equipment in battle.</summary>
public sealed class EquipmentIns(EquipmentInstance data)
{
    public EquipmentConfig config { get; } = data.config;

    public EquipmentInstance instance { get; } = data;

    /// <summary>The active skills in order. Only weapons have any.</summary>
    public List<EquipmentSkillIns> activeSkillList { get; private set; } = [];

    /// <summary>All skills, active and passive, by id.</summary>
    public Dictionary<int, EquipmentSkillIns> skills { get; private set; } = [];

    /// <summary>Multiplies the <see cref="EquipmentSkillIns.triggerCount"/> of the skills.</summary>
    public int triggerCountRate { get; private set; } = 1;

    /// <summary>The skin that the piece adds to the hero.</summary>
    public SkinIns? skinIns { get; set; }

    /// <summary>Whether the hero currently has the piece's properties and skills.</summary>
    public bool enabled { get; set; }

    /// <summary>A second weapon lent to the hero; its skills are shown instead of this weapon's.</summary>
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
