/*
 * Forwards lower-case, read-only names to the capitalised path settings, so a read gives their
 * current value.
 */
namespace Game.Battle;

partial class LocusConfig
{
    public string @class => Class;
    public float speed => Speed;
    public int count => Count;
    public float homingInterval => HomingInterval;
    public float homingAngle => HomingAngle;
    public float homingDuration => HomingDuration;
    public float effectTime => EffectTime;
}
