namespace Game.Battle.Foes;

/// <summary>Fights on the hero's side.</summary>
// TODO: foes - allies
public partial class Npc : Foe
{
    public override string unitType => "Npc";
}
