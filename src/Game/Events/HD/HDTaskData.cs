/*
 * Carries the task's text, which HDGetNode.reload writes into its banner.
 */
namespace Game.Events;

// TODO: events
public partial class HDTaskData
{
    public string desc { get; init; } = "";
}
