namespace Game.Battle.Foes;

/// <summary>Shots that an attack of a foe fires over some time.</summary>
// TODO: foes - attacks
public partial class FoeCreateAttackBulletObject : UnitObject
{
    public bool deleteLater { get; set; }
}
