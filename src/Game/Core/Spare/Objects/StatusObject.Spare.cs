namespace Game.Core;

partial class StatusObject<S>
{
    public void clearStatus() => status = NoStatus;
}
