/*
 * Carries the text that HDGetNode.reload writes into its banner.
 */
namespace Game.Events;

// TODO: events
public partial class HDGemRewardData
{
    public string desc { get; init; } = "";
}
