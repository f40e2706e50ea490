/*
 * Tells the daily tasks, 0, from the weekly ones, 1.
 */
namespace Game.Meta;

public enum TaskMode
{
    Daily = 0,
    Week = 1,
}
