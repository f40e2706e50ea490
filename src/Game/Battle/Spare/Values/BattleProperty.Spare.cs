/*
 * Resolves a property type to its numeric id through its config.
 */
namespace Game.Battle;

partial class BattleProperty
{
    public static int getPropertyId(string propertyType) => GetConfig(propertyType).id;
}
