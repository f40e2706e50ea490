/*
 * Holds the weapon type as the sole entry of a list.
 */
namespace Game.Meta;

partial record Equipment
{
    public static readonly IReadOnlyList<int> AllWP = [Weapon];
}
