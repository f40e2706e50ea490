/*
 * Gives the task a description, empty unless set at creation.
 */
namespace Game.Events;

// TODO: events
public partial class BWHDTaskData
{
    public string desc { get; init; } = "";
}
