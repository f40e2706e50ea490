/*
 * Adds two rank settings, which are 0 until read and cannot be set from outside.
 */
namespace Game.Events;

partial class PTTConfig
{
    [Read] public int rankType { get; private set; }

    [Read] public int rankReward { get; private set; }
}
