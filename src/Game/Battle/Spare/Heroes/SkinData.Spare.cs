/*
 * Moves a skin from Lock through Unlock and Get to Selected; only unselect leads back, to Get.
 */
namespace Game.Battle;

partial class SkinData
{
    public bool unlock() => Move(SkinStatus.Lock, SkinStatus.Unlock);

    public void get() => Move(SkinStatus.Unlock, SkinStatus.Get);

    public void select() => Move(SkinStatus.Get, SkinStatus.Selected);

    public void unselect() => Move(SkinStatus.Selected, SkinStatus.Get);
}
