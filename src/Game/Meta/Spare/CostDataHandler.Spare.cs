/*
 * Looks up costs by id. A missing config gives null from the single lookups but an empty list from
 * the list methods.
 */
namespace Game.Meta;

partial class CostDataHandler
{
    public CostConfig? getCostConfig(int costId) => configRoot?.Config.objectValue(costId, null);

    /// <summary>Null if there is no cost.</summary>
    public ObjectKeyCount? getFirstCost(int costId) => getCostConfig(costId)?.List.FirstOrDefault();

    public IReadOnlyList<ObjectKeyCount> getCostRepeatField(int costId) => getCostConfig(costId)?.List ?? [];

    /// <summary>
    /// A new list, so the caller can add or remove entries without touching the config.
    /// </summary>
    public List<ObjectKeyCount> getCostList(int costId) => [.. getCostRepeatField(costId)];
}
