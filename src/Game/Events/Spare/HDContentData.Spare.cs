/*
 * Finds the first running effect of a type, or null if none runs.
 */
namespace Game.Events;

partial class HDContentData
{
    public HDEventEffectInstance? getEventEffect(int type) => Running(type).FirstOrDefault();
}
