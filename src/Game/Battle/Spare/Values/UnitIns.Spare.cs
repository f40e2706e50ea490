namespace Game.Battle;

partial class UnitIns
{
    public virtual bool active => true;

    public virtual void reset(UnitInsParameters parameters) { }

    /// <summary>Saves what is needed to continue the battle later.</summary>
    public virtual void record(bool byRecord = true) { }
}
