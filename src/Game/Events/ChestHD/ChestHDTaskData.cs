/*
 * Carries the description that the banner of a chest task shows.
 */
namespace Game.Events;

// TODO: events
public partial class ChestHDTaskData
{
    public string desc { get; init; } = "";
}
