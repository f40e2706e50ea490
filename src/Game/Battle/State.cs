using Game.Core;

namespace Game.Battle;

/// <summary>One way for a unit to behave: it moves, attacks, is stunned.</summary>
// TODO: states
public class State : NSObject
{
    public virtual bool canMix => true;

    public virtual void hurt(UnitHurtParameters parameters) { }

    public virtual void cure(double count) { }

    public virtual void click() { }
}
