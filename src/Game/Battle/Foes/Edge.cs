namespace Game.Battle.Foes;

/// <summary>Keeps all who walk on the field.</summary>
// TODO: foes - the edge of the field
public partial class Edge : Unit
{
    public override string unitType => "Edge";
}
