namespace Game.Battle;

partial class DamageUnitObject
{
    // For the listener's own timing.
    public int damageIndex { get; set; }

    public float triggerDamageDelay { get; set; }

    public float triggerDamageCurrentDelay { get; set; }
}
