using EducationUI;

namespace Game.Battle;

/// <summary>The marks that swords leave on a unit, counted over its head.</summary>
// TODO: marks - show them
public partial class UnitSignObject : UnitBuffObject
{
    public UnitSignNode? textNode { get; private set; }
}
