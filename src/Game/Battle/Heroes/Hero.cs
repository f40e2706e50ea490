namespace Game.Battle.Heroes;

// TODO: hero
public partial class Hero : HealthUnit
{
    public override string unitType => "Hero";
}
