namespace Game.Meta.Equipments;

/// <summary>The kinds of equipment.</summary>
// TODO: equipment - the kinds
public static partial class Equipment
{
    /// <summary>Empty for a kind that there is not.</summary>
    public static string GetNameById(int id) => "";
}
