namespace EducationUI;

/// <summary>Tells the screens which equipment sets the hero wears.</summary>
public partial class EducationNode
{
    /// <summary>Called with the set whose bonus is active, or else with the sets of which the hero wears some pieces.</summary>
    public Action<EquipmentSuitObj?, List<EquipmentSuitObj>?>? changeEquipmentSuitAction { get; set; }
}
