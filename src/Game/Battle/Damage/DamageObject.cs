namespace Game.Battle;

/// <summary>
/// Decides when something harmful, such as a bullet, hits the units that touch it, and how often. Its owner passes on its
/// contacts and calls its update; the <see cref="listener"/> makes the hits.
/// </summary>
public sealed class DamageObject
{
    public Unit? unit { get; set; }

    public DamageType damageType { get; set; }

    /// <summary>The units, in the order of their first touch.</summary>
    public ExtendList<DamageUnitObject> damageUnits { get; } = [];

    /// <summary>Seconds between two hits under <see cref="DamageType.MultipleTimes"/>.</summary>
    public float damageFrequency { get; set; } = 1;

    /// <summary>Whether touching hurts. Otherwise the listener decides when to hit.</summary>
    public bool triggerDamageWhenContact { get; set; } = true;

    /// <summary>Where the last hit took place.</summary>
    public Vector3 animatePoint { get; private set; }

    /// <summary>Whether the object passes through whatever it touches.</summary>
    public bool ignorePresolveContact { get; set; }

    public DamageObjectDelegate? listener { get; set; }

    public void beginContact(Contact2D contact)
    {
        presolveContact(contact);
        if (damageType == DamageType.None || contact.otherUnit is not { } other)
            return;

        updateDeleteAnimatePoint(contact);
        if (damageType != DamageType.MultipleTimes && listener?.checkContact(contact) == false)
            return;

        var known = Find(other);
        if (damageType == DamageType.Once)
        {
            if (known != null)
                return;

            if (triggerDamageWhenContact)
                listener?.triggerTargetDamageByContact(other, contact);
            damageUnits.Add(new DamageUnitObject(other));
            listener?.beginContactByOnce(contact);
            return;
        }

        if (known != null)
        {
            known.cts = contact;
            known.contacts++;
            return;
        }

        var touched = new DamageUnitObject(other) { cts = contact, contacts = 1, delay = damageFrequency };
        damageUnits.Add(touched);
        listener?.addDamageUnit(touched);
        if (damageType != DamageType.MultipleTimes && triggerDamageWhenContact)
            listener?.triggerTargetDamageByContact(other, contact);
    }

    public void presolveContact(Contact2D contact)
    {
        if (ignorePresolveContact)
            contact.ownCollider.IsTrigger = true; // the other side stays solid for everybody else
    }

    public void endContact(Contact2D contact)
    {
        presolveContact(contact);
        if (contact.otherUnit is not { } other)
            return;

        if (damageType == DamageType.Once)
        {
            damageUnits.RemoveAll(touched => touched.unit == other);
            return;
        }

        if (damageType is not (DamageType.Multiple or DamageType.MultipleTimes) || Find(other) is not { contacts: > 0 } left)
            return;

        if (--left.contacts > 0)
            return;

        listener?.removeDamageUnit(left);
        if (damageType == DamageType.Multiple)
            damageUnits.Remove(left); // the other kind remembers when it may hit the unit again
    }

    /// <summary>Hits units again that are still touching.</summary>
    public void update(float dt)
    {
        if (damageUnits.Count == 0 || damageType != DamageType.MultipleTimes || listener?.canUpdateDamage() == false)
            return;

        var anyGone = false;
        foreach (var touched in damageUnits.Array)
        {
            if (touched.unit.active)
                HitAgain(touched, dt);
            else
                anyGone = true;
        }

        if (anyGone)
            damageUnits.RemoveAll(static touched => !touched.unit.active);
        listener?.updateMultipleTimes(dt);
    }

    public void updateDeleteAnimatePoint(Contact2D contact) => animatePoint = new Vector3(contact.contactPoint, 0);

    /// <summary>Forgets the contacts, but not which units are touching.</summary>
    public void deleteContact()
    {
        foreach (var touched in damageUnits.list)
            touched.cts = null;
    }

    public void deleteDamageUnit() => damageUnits.Clear();

    public void stop()
    {
        deleteDamageUnit();
        unit = null;
        listener = null;
    }

    private void HitAgain(DamageUnitObject touched, float dt)
    {
        touched.delay += dt;
        if (touched.delay < damageFrequency || touched is not { contacts: > 0, cts: { } contact })
            return;

        touched.delay = 0;
        updateDeleteAnimatePoint(contact);
        if (listener?.checkContact(contact) != false)
            listener?.triggerTargetDamageByParameters(touched.unit, touched);
    }

    private DamageUnitObject? Find(Unit other)
    {
        foreach (var touched in damageUnits.list)
        {
            if (touched.unit == other)
                return touched;
        }

        return null;
    }
}
