/*
 * Adds walkName to these settings, "walk" unless the data differs.
 */
namespace Game.Battle;

partial class FoeDullConfig
{
    [Read] public string walkName { get; private set; } = "walk";
}
