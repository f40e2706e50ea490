/*
 * Exposes IsPreviousStay under a name for groups.
 */
namespace Game.Battle;

partial class ChapterGroupObject
{
    public bool isPreGroupStay => IsPreviousStay;
}
