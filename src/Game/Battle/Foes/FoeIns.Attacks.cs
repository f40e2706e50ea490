namespace Game.Battle;

/// <summary>Which attack comes next, from how far, and how long the foe waits for it.</summary>
public partial class FoeIns
{
    public Dictionary<FoeAttackType, FoeAttackSkillObject> attackSkillObjs { get; private set; } = null!;

    public FoeAttackType attackType { get; private set; }

    /// <summary>The attack that was chosen last.</summary>
    public FoeAttackSkillObject atkSkillObj => attackSkillObjs[attackType];

    /// <summary>The distance to which the foe comes up to its target.</summary>
    public float moveRange { get; private set; }

    /// <summary>The distance from which the foe attacks.</summary>
    public float attackRange { get; private set; }

    /// <summary>Seconds between attacks.</summary>
    public float cooldown { get; private set; }

    public int cooldownIndex { get; private set; }

    /// <summary>How many attacks the foe has chosen in this stage.</summary>
    public int moveCount { get; private set; }

    public int attackCount { get; private set; }

    public int currentStunCount { get; private set; }

    public FoeAttackSkillObject setAttack(FoeAttackType type, string key)
    {
        if (!attackSkillObjs.TryGetValue(type, out var chosen))
            attackSkillObjs[type] = chosen = new FoeAttackSkillObject(this);
        chosen.nextKey = key;
        attackType = type;
        return chosen;
    }

    /// <param name="idx">Index of the battle, from 1. Each battle can have attacks of its own.</param>
    public void setAttackByMoveConfig(int idx)
    {
        if (getAttackByMoveConfig(idx) is { Length: > 0 } key)
            setAttack(FoeAttackType.Normal, key);
    }

    /// <returns>The next attack's name. Empty when there is none.</returns>
    public string getAttackByMoveConfig(int idx)
    {
        var config = moveConfig;
        var names = config.getAttack(Math.Max(idx, 1));
        if (names.Count == 0)
            return "";

        var index = config.select switch
        {
            FoeSelectAttackType.sequence => Math.Min(moveCount, names.Count - 1),
            FoeSelectAttackType.loop => moveCount % names.Count,
            FoeSelectAttackType.loopPart => PartIndex(config.loopPart, moveCount, names.Count),
            FoeSelectAttackType.random => IntConvert.toCCRandomIndex(names.Count),
            _ => IC.NotFound,
        };
        moveCount++;
        return index < 0 ? "" : names[index];
    }

    public void addMoveCount() => moveCount++;

    public void resetAttack() => attackCount++;

    public void resetRange()
    {
        var config = moveConfig;
        moveRange = config.range[foeIndex % config.range.Count];
        attackRange = config.attackRange[foeIndex % config.attackRange.Count];
    }

    public void setCooldown()
    {
        var config = moveConfig;
        var times = config.getCooldown(foeIndex % config.cooldown.Count);
        cooldown = config.cdSelect switch
        {
            FoeSelectAttackType.sequence => times.AtOrLast(cooldownIndex),
            FoeSelectAttackType.loop => times[cooldownIndex % times.Count],
            FoeSelectAttackType.random => times[IntConvert.toCCRandomIndex(times.Count)],
            _ => cooldown,
        };
    }

    public void resetCooldown()
    {
        cooldownIndex = 0;
        setCooldown();
    }

    public void addCooldownIndex()
    {
        cooldownIndex++;
        setCooldown();
    }

    /// <returns>Whether this stun has an effect. For some foes only every <c>stunTriggerCount</c>-th has.</returns>
    public bool triggerStun()
    {
        currentStunCount++;
        if (currentStunCount < foeConfig.basic.stunTriggerCount)
            return false;

        currentStunCount = 0;
        return true;
    }

    /// <summary>Index into a list that is used once up to the start of a part, and then repeats that part.</summary>
    internal static int PartIndex(List<int> part, int turn, int count)
    {
        if (part is not [var first, var last, ..] || last < first || turn <= first)
            return turn % count;
        return Math.Min(first + (turn - first) % (last - first + 1), count - 1);
    }
}
