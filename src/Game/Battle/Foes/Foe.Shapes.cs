namespace Game.Battle;

/// <summary>How a foe goes over to another stage of its fight, or falls apart into several.</summary>
public partial class Foe
{
    /// <summary>With each split its parts are so much smaller.</summary>
    private const float ShrinkPerSplit = 0.12f;

    /// <summary>None for a foe that never falls apart.</summary>
    public FoeSplitObject? splitObj { get; private set; }

    public bool splitWhenDeath => foeConfig.split?.trigger.type == FoeSplitTriggerType.death;

    public bool canSplitWhenDeath => splitWhenDeath && splitObj is { over: false };

    public void increaseStage()
    {
        ins.increaseStage();
        battleObject.triggerFoeChangeStage(this);
    }

    public void decreaseStage()
    {
        ins.decreaseStage();
        battleObject.triggerFoeChangeStage(this);
    }

    /// <summary>One of its parts, with a share of the health that it has left. What the part loses, this foe loses.</summary>
    public Foe? createSplitFoe(Vector2 startPos, Vector2 targetPos, int atkIndex)
    {
        if (splitObj is not { indexObjs.Count: > 0 } split || FindKind(split.foeId) is not { } kind)
            return null;

        var slot = split.indexObjs[Math.Clamp(split.current - 1, 0, split.indexObjs.Count - 1)];
        var record = split.clone();
        record.targetVec = targetPos;
        record.offset = targetPos - startPos;

        var part = PartOf(kind, startPos, foeConfig.split!.keepSize ? 0 : record.current);
        part.atkIndex = atkIndex;
        part.foeIndex = slot.foeIndex++;
        part.splitIndexObj = slot;

        var parameters = InheritedParameters();
        parameters["maxHealth"] = parameters["health"] = healthIns.currentHealth * split.healthRate;
        parameters["split"] = record;
        return createFoe(parameters, part, avatar: true, FoeAvatarHealthType.HealthSplit);
    }

    /// <summary>One of those who come out of it when it dies.</summary>
    public Foe? createDeathSplitFoe(Vector2 startPos, Vector2 targetPos)
    {
        if (splitObj is not { } split || FindKind(split.foeId) is not { } kind)
            return null;

        var parameters = InheritedParameters();
        var same = kind.id == foeConfig.id;
        if (same)
            parameters["maxHealth"] = parameters["health"] = healthIns.maxHealth * split.healthRate;
        else
            parameters["healthRate"] = split.healthRate;

        var record = same ? split.clone() : new FoeSplitObject(kind) { splitCount = split.splitCount };
        record.targetVec = targetPos;
        record.offset = Heading(startPos, targetPos);
        parameters["split"] = record;
        return createFoe(parameters, PartOf(kind, startPos, record.splitCount), avatar: true, FoeAvatarHealthType.HealthSplit);
    }

    public void removeSplitFoe(Foe foe) => (avatarType == FoeAvatarType.Avatar ? mainFoe : this)?.removeAvatar(foe);

    /// <summary>Of length 1, or nothing between places that are the same.</summary>
    internal static Vector2 Heading(Vector2 from, Vector2 to) =>
        Vector2.Distance(from, to) < 1e-5f ? default : Vector2.Normalize(to - from);

    /// <summary>A kind of its own side.</summary>
    internal FoeConfig? FindKind(int id)
    {
        var found = foeConfigRoot?.getConfig(id);
        if (found == null)
            Log.Error($"找不到小怪：{id}");
        return found;
    }

    private static FoeIns PartOf(FoeConfig kind, Vector2 place, int splits) =>
        new() { foeConfig = kind, preparePos = place, scale = 1 - ShrinkPerSplit * splits, isIllusion = true, isSummon = true };

    /// <summary>A part needs its record for its entrance, even if it never falls apart itself.</summary>
    private void startSplit() => splitObj = config?.GetValueOrDefault("split") as FoeSplitObject
        ?? (foeConfig.split == null ? null : new FoeSplitObject(foeConfig) { targetVec = Field.Center });

    private void stopSplit() => splitObj = null;
}
