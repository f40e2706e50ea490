/*
 * Tells the unlock rule from type alone; any other type makes both false.
 */
namespace Game.Meta;

partial class BookUnlockConfig
{
    public bool isStage => type == BookUnlockType.Stage;

    public bool isSect => type == BookUnlockType.Sect;
}
