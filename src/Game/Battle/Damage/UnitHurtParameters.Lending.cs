namespace Game.Battle;

/// <summary>
/// Pooling of hits: bullets hit hundreds of times in a second, so their objects are used again for the next hit. Call
/// <see cref="Hold"/> to read one after its hit is over.
/// </summary>
public partial class UnitHurtParameters
{
    private static readonly Stack<UnitHurtParameters> Idle = [];

    /// <summary>The number of holders; 0 for a hit that is not pooled.</summary>
    private int holders;

    /// <summary>Takes a hit from the pool, in the state of a new one. Apply it with <see cref="HurtAndRelease"/>.</summary>
    /// <param name="ts">All its types; an empty list is a normal hit.</param>
    public static UnitHurtParameters Lend(IReadOnlyList<UnitHurtType> ts)
    {
        var lent = Idle.TryPop(out var idle) ? idle : new UnitHurtParameters();
        lent.SetTypes(ts);
        lent.holders = 1;
        return lent;
    }

    /// <summary>
    /// Keeps the hit unchanged until <see cref="Release"/>. If that call is left out, the hit just doesn't return to the pool.
    /// </summary>
    public UnitHurtParameters Hold()
    {
        if (holders > 0)
            holders++;
        return this;
    }

    public void Release()
    {
        if (holders == 0 || --holders > 0)
            return;

        Forget();
        Idle.Push(this);
    }

    public void HurtAndRelease()
    {
        hurt();
        Release();
    }

    private void SetTypes(IReadOnlyList<UnitHurtType> ts)
    {
        clearHurtType();
        addHurtType(ts.Count == 0 ? UnitHurtType.Normal : ts[0]);
        for (var i = 1; i < ts.Count; i++)
            addHurtType(ts[i]);
    }

    private void Forget()
    {
        clear();
        clearHurtSource();
        (sourceUnit, targetUnit, currentUnit, bulletInstanceData, critData) = (null, null!, null, null, null);
        tag = dodgeType = null;
        id = sourceParam = dotLayer = signCount = tsCount = bookSource = 0;
        signRate = lockTime = 0;
        baseChange = change = extraRate = independentExtraRate = 0;
        realBaseAttack = realAttack = realChange = originRealChange = 0;
        rate = 1;
        needSourceUnitRate = triggerText = triggerSound = triggerEffect = triggerNegative = true;
        force = isDodging = isBackDamage = isBlock = false;
    }
}
