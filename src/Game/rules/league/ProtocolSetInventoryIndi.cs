namespace Fernhoof;

/// <summary>The league service of this edition has no containers to unlock.</summary>
public class ProtocolSetInventoryIndi : GameProtocol<C2S_SetInventoryIndi, S2C_SetInventoryIndi>
{
    protected override S2C_SetInventoryIndi answer(C2S_SetInventoryIndi request) => refuse(eProtocolError.NotEnoughItem);
}
