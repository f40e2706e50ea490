/*
 * Holds a period of seven days in seconds, 604800.
 */
namespace Game.Events;

partial class PTTConst
{
    public const int EstimatePeriod = 7 * 24 * 3600;
}
