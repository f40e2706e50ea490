/*
 * Supplies the resource configs that ResourceDataRoot and ResourceDataHandler are typed on.
 */
namespace Game.Meta;

public sealed class ResourceConfigRoot : SimpleConfigRoot<ResourceConfig>;
