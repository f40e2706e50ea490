/*
 * Adds the text enterDesc, which starts with a default value.
 */
namespace Game.Modes;

partial class TrialConfigRoot
{
    [Read] public string enterDesc { get; private set; } = "试炼开始";
}
