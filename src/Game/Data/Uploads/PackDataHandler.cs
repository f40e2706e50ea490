namespace Game.Data;

public sealed class PackDataHandler : SimpleDataHandler<PackConfig, PackData, PackDataHandler>
{
    public override string module => "pack";
}
