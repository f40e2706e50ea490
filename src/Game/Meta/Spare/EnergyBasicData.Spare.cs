/*
 * Zeroes the temporary energy, then reports with the count read beforehand.
 */
namespace Game.Meta;

partial class EnergyBasicData
{
    public void clearTempCount()
    {
        var before = currentShowCount;
        tempCount = 0;
        TellCount(before);
    }
}
