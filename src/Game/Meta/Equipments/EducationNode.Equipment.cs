namespace EducationUI;

/// <summary>What the hero has to tell the screens of his equipment.</summary>
public partial class EducationNode
{
    /// <summary>The set that brings him a bonus, or else those that he has begun.</summary>
    public Action<EquipmentSuitObj?, List<EquipmentSuitObj>?>? changeEquipmentSuitAction { get; set; }
}
