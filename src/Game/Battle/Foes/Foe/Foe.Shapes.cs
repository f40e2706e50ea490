namespace Game.Battle;

/// <summary>How a foe goes over to another stage of its fight, or falls apart into several.</summary>
public partial class Foe
{
    /// <summary>How much smaller parts become with each split, as a share of the full size.</summary>
    private const float ShrinkPerSplit = 0.12f;

    /// <summary>How far the foe is with its splits. Null for a foe that neither splits nor is a part of one.</summary>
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

    /// <summary>
    /// Creates one of the foe's parts, with a share of its current health. Damage to the part also hurts this foe.
    /// </summary>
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

    /// <summary>Creates one of the foes that come out of this one when it dies.</summary>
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

    /// <summary>The direction from one place to another, of length 1; zero for equal places.</summary>
    internal static Vector2 Heading(Vector2 from, Vector2 to) =>
        Vector2.Distance(from, to) < 1e-5f ? default : Vector2.Normalize(to - from);

    /// <summary>A kind of foe by its id, from the configuration of this foe's own side: foes or allies.</summary>
    internal FoeConfig? FindKind(int id)
    {
        var found = foeConfigRoot?.getConfig(id);
        if (found == null)
            Log.Error($"找不到小怪：{id}");
        return found;
    }

    private static FoeIns PartOf(FoeConfig kind, Vector2 place, int splits) =>
        new() { foeConfig = kind, preparePos = place, scale = 1 - ShrinkPerSplit * splits, isIllusion = true, isSummon = true };

    /// <summary>
    /// A part gets its record from the foe that split. It needs it for its entrance, even if it never splits itself.
    /// </summary>
    private void startSplit() => splitObj = config?.GetValueOrDefault("split") as FoeSplitObject
        ?? (foeConfig.split == null ? null : new FoeSplitObject(foeConfig) { targetVec = Field.Center });

    private void stopSplit() => splitObj = null;
}
