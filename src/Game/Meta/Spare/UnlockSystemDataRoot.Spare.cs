/*
 * Gives names to unlock entries with fixed ids. The exclamation marks check nothing at run time,
 * so every id here must exist in the data, or the caller gets null.
 */
namespace Game.Meta;

partial class UnlockSystemDataRoot
{
    public UnlockSystemData loginBonusData => getData(28)!;

    public UnlockSystemData kfqdUnlockData => getData(34)!;

    public UnlockSystemData wybzUnlockData => getData(37)!;

    public UnlockSystemData powerSavingUnlockData => getData(38)!;

    public UnlockSystemData lybzUnlockData => getData(44)!;

    public UnlockSystemData yybzUnlockData => getData(49)!;

    public UnlockSystemData hd11UnlockData => getData(61)!;

    public UnlockSystemData bookTestData => getData(98)!;

    public UnlockSystemData lockedUnlockData => getData(99)!;

    public UnlockSystemData openCereUnlockData => getData(148)!;
}
